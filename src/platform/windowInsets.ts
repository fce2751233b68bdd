/** What the window's edges hide, as it is known before anything is drawn. */
export { initialWindowMetrics } from "react-native-safe-area-context";
