import sanitizeHtml, { type Options } from "sanitize-html";

/** Values that can only colour, size or place what they stand on: no address, no second declaration. */
const plain = [/^[\w#%(),. -]+$/];
/** Larger letters would push everything else off the page. */
const letterSize = [/^([1-3]?\d(\.\d+)?)(px|pt)$/, /^(xx?-small|small|medium|large|x-large)$/];

const options: Options = {
  allowedTags: [
    ...["p", "div", "span", "br", "hr", "h1", "h2", "h3", "h4", "h5", "h6", "blockquote", "pre"],
    ...["b", "strong", "i", "em", "u", "s", "strike", "del", "ins", "sub", "sup", "code", "font"],
    ...["ul", "ol", "li", "a", "img"],
    ...["table", "caption", "colgroup", "col", "thead", "tbody", "tfoot", "tr", "th", "td"],
  ],
  allowedAttributes: {
    "*": ["style", "class", "align", "data-background"],
    a: ["href"],
    img: ["src", "alt", "width"],
    font: ["color"],
    ol: ["start"],
    table: ["interlaced", "width"],
    td: ["colspan", "rowspan", "width"],
    th: ["colspan", "rowspan", "width"],
  },
  allowedStyles: {
    "*": {
      color: plain,
      "background-color": plain,
      "font-size": letterSize,
      "font-weight": plain,
      "font-style": plain,
      "text-align": plain,
      "text-decoration": plain,
      "text-decoration-line": plain,
      "vertical-align": [/^(top|middle|bottom|baseline|sub|super)$/],
      "list-style-type": plain,
    },
  },
  allowedSchemes: ["http", "https"],
  allowedSchemesAppliedToAttributes: ["href", "src"],
  // What stands in these is no text for readers.
  nonTextTags: ["script", "style", "textarea", "option", "noscript", "template", "title", "iframe"],
};

/**
 * What one member wrote, made harmless for all others: only what may stand in a text is left of it.
 * No text of a member goes into a page without this. `pictureAddress` finds the stored pictures.
 */
export const filterMembersHtml = (
  html: string | null | undefined,
  pictureAddress: (stored: string) => string,
): string =>
  sanitizeHtml(html ?? "", {
    ...options,
    transformTags: {
      img: (tagName, { src = "", ...attribs }) => ({
        tagName,
        attribs: { ...attribs, src: pictureAddress(src) },
      }),
    },
  });
