export interface PickedPicture {
  uri: string;
  name: string;
  /** For example "image/jpeg". */
  type: string;
  /** In bytes. */
  size: number;
}
