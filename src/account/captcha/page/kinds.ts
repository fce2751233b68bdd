/** What dragging the slider does to a picture. */
export type DragEffect = "slide" | "wrap" | "turnPiece" | "turnAll" | "uncover";

interface Kind {
  title: string;
  /** The title goes on with the captcha's second picture, and then with this text. */
  pictureThen?: string;
  drag?: DragEffect;
  /** How many taps complete the captcha; 0: the member says when. */
  taps?: number;
}

const puzzle = "拖动滑块完成拼图";
const curves = "拖动滑块使曲线匹配";
const inOrder: Kind = { title: "请依次点击:", pictureThen: "", taps: 0 };

export const kinds = new Map<unknown, Kind>([
  ["SLIDER", { title: puzzle, drag: "slide" }],
  ["SLIDER2", { title: puzzle, drag: "slide" }],
  ["CONCAT", { title: puzzle, drag: "wrap" }],
  ["ROTATE", { title: puzzle, drag: "turnPiece" }],
  ["ROTATE_DEGREE", { title: "拖动滑块，使图片角度为正", drag: "turnAll" }],
  ["CURVE", { title: curves, drag: "slide" }],
  ["CURVE2", { title: curves, drag: "slide" }],
  ["IMAGE_CLICK", inOrder],
  ["HONEYCOMB_IMAGE_CLICK", inOrder],
  ["WORD_IMAGE_CLICK", inOrder],
  ["WORD_ORDER_IMAGE_CLICK", { title: "请按语序依次点击文字:", taps: 4 }],
  ["SCRAPE", { title: "拖动滑块出现完整的", pictureThen: "后就松开", drag: "uncover" }],
  ["DISABLED", { title: "请稍后再试" }],
]);
