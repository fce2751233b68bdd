/** A captcha as the platform makes it. */
export interface Captcha {
  type?: string;
  backgroundImage?: string;
  /** The piece that moves, or the picture that the title shows. */
  templateImage?: string;
  backgroundImageWidth?: number;
  backgroundImageHeight?: number;
  data?: {
    /** Text of a captcha that is switched off. */
    value?: string;
    /** The background comes cut into a grid of tiles: place n shows tile `pos[n]`. */
    shuffle?: { x: number; y: number; pos: number[] };
  } | null;
}

export interface TrackPoint {
  x: number;
  y: number;
  /** Milliseconds since the first point. */
  time: number;
  kind: "press" | "move" | "release" | "tap";
}

/** What the member did, and the sizes that it was done at: the platform judges both. */
export interface Behaviour {
  /** Epoch milliseconds. */
  pressedAt: number;
  releasedAt: number;
  width: number;
  height: number;
  pieceWidth: number;
  pieceHeight: number;
  /** Where the slider's button lay in the page. */
  left: number;
  top: number;
  points: TrackPoint[];
}

/** How the member's gesture went, without the sizes. */
export type Gesture = Pick<Behaviour, "pressedAt" | "releasedAt" | "left" | "top" | "points">;

/** The pictures of a captcha as they are shown. */
export interface Pictures {
  width: number;
  height: number;
  background: HTMLElement;
  template?: HTMLImageElement;
  /** Of one pixel of the pictures. */
  scale: number;
}
