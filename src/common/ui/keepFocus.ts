import { Platform } from "react-native";

/**
 * For a button inside a field. In a browser a press on it would take the focus from the field, and
 * the pressed button with it. Tab leads on to the next field.
 */
export const keepFocus =
  Platform.OS === "web"
    ? {
        focusable: false,
        onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
      }
    : {};
