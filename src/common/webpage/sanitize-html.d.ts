/** As much of the package as is used here. */
declare module "sanitize-html" {
  type Attributes = Record<string, string>;

  export interface Options {
    allowedTags: readonly string[];
    /** By element; "*" stands for all. */
    allowedAttributes: Record<string, readonly string[]>;
    allowedStyles: Record<string, Record<string, readonly RegExp[]>>;
    allowedSchemes: readonly string[];
    allowedSchemesAppliedToAttributes: readonly string[];
    /** Elements that go with all that stands in them; of others the text stays. */
    nonTextTags: readonly string[];
    /** Comes first: the rest judges what it gives back. */
    transformTags?: Record<
      string,
      (tagName: string, attribs: Attributes) => { tagName: string; attribs: Attributes }
    >;
  }

  export default function sanitizeHtml(html: string, options: Options): string;
}
