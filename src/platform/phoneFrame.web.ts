import { Dimensions, type ScaledSize } from "react-native";
import { phoneSize } from "./phoneSize";

// In a wide browser window the app stands in the middle, at a phone's size. That size is fixed at
// start, as all that is drawn is fitted to it; a window that shrinks makes the frame smaller.
const most = phoneSize(Dimensions.get("window"));

/** Whatever reads the window's size gets this frame's: this is the very record they are handed. */
function narrow({ window }: { window: ScaledSize }) {
  window.width = Math.min(window.width, most.width);
  window.height = Math.min(window.height, most.height);
}
narrow({ window: Dimensions.get("window") });
// Heard before all others, as nobody can have listened yet.
Dimensions.addEventListener("change", narrow);

// The page's body is the frame. Because of `contain` it also holds what is fixed to the window.
const style = document.createElement("style");
style.textContent = `
  html { background: #d5d9e0; }
  body {
    position: absolute; inset: 0; margin: auto; contain: layout paint; background: #fff;
    max-width: ${most.width}px; max-height: ${most.height}px;
    box-shadow: 0 0 32px rgba(0, 0, 0, 0.2);
  }
  /* On a phone they lie over the page; here they would take room from it. */
  * { scrollbar-width: none; }
`;
document.head.append(style);
