/** Evens out what browsers add to elements on their own. */
const reset = `
body, div, dl, dt, dd, ul, ol, li, h1, h2, h3, h4, h5, h6, pre, code, form, fieldset, legend,
input, textarea, button, p, blockquote, th, td, hr, article, aside, details, figcaption, figure,
footer, header, menu, nav, section { margin: 0; padding: 0; outline: 0 }
article, aside, details, figcaption, figure, footer, header, menu, nav, section { display: block }
h1, h2, h3, h4, h5, h6 { font-size: 100%; font-weight: normal }
address, caption, cite, code, dfn, em, th, var { font-style: normal; font-weight: normal }
input, textarea, button, select { font: inherit }
ul, ol { list-style: none }
table { border-collapse: collapse; border-spacing: 0 }
fieldset, img { border: 0 }
q::before, q::after { content: "" }
hr { border: 0; height: 1px; visibility: hidden }
a:hover { color: #000; text-decoration: none }`;

/**
 * The staff write on wide screens. What is too wide for the phone is drawn aside within the body, as
 * some of these pages don't scroll themselves. Pictures from the editor, which gives them both sizes,
 * keep their shape; others keep the height that they were given, such as a thin line.
 */
const fitting = `
html { overflow-x: hidden }
body { overflow-x: auto }
img { max-width: 100% }
img[width][height] { height: auto !important }`;

/** Texts that are written as plain HTML. */
export const plainStyles = `${reset}${fitting}
html, body { margin: 0; padding: 6px; font: 14px sans-serif }
p, a, dt { font-size: 14px; line-height: 1.4 }
td, th { padding: 3px; border: 1px solid #ccc }
`;

/** Texts that come from the back office's rich-text editor, with its classes. */
export const richTextStyles = `
* { margin: 0; padding: 0 }${reset}${fitting}
html, body { margin: 0; padding: 0; font: 14px sans-serif;
  overflow-wrap: break-word; overflow-wrap: anywhere }
img { display: inline }
table { margin-bottom: 10px }
td, th { padding: 5px 10px; border: 1px solid #ddd }
td { border-color: #ccc }
th { border-top-color: #bbb; background: #f7f7f7 }
.firstRow th { border-top-width: 2px }
caption { padding: 3px; border: 1px dashed #ddd; border-bottom: 0; text-align: center }
.noBorderTable td, .noBorderTable th, .noBorderTable caption { border: 1px dashed #ddd }
.ue-table-interlace-color-single { background: #fcfcfc }
.ue-table-interlace-color-double { background: #f7faff }
.sortEnabled th, .sortEnabled .firstRow td { padding-right: 20px; cursor: pointer }
[data-list-mark] { position: relative }
[data-list-mark]::before { content: attr(data-list-mark); position: absolute; right: 100%;
  margin-right: 6px; white-space: nowrap }
pre { padding: 8px 10px; border: 1px solid #ddd; background: #f8f8f8; font-size: 12px;
  line-height: 1.5; font-family: monospace; white-space: pre-wrap }
`;
