import { LoadingOverlay } from "@/shell/LoadingOverlay";

/** What stands above every screen and follows the store. */
export function GlobalPopups() {
  return <LoadingOverlay />;
}
