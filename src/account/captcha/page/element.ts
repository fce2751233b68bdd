/** A new element at the end of another one. */
export function addElement(
  parent: Element,
  className: string,
  text = "",
  tag: "div" | "button" = "div",
): HTMLElement {
  const element = document.createElement(tag);
  element.className = className;
  // Set as plain text, so markup in it is shown and not parsed.
  element.textContent = text;
  parent.appendChild(element);
  return element;
}

/**
 * Changes the shown size only: a canvas keeps its own number of pixels.
 */
export const setSize = ({ style }: HTMLElement, size: { width: number; height: number }): void => {
  style.width = `${size.width}px`;
  style.height = `${size.height}px`;
};
