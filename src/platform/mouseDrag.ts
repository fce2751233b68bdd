/** On a phone fingers move what lies sideways. */

/** What a page in a frame tells of the mouse, which the page around it doesn't see there. */
export interface FrameMouse {
  mouse: "press" | "move" | "letGo";
  /** Across the display: the frame itself moves. */
  x: number;
}
