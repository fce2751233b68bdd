import { useEffect } from "react";
import { whenForeground } from "@/platform/appState";
import { reloadApp } from "@/platform/reloadApp";

/** Stands in the place of an app that has to start anew. */
export function Reload() {
  // Android refuses it while none of its windows is in front.
  useEffect(() => whenForeground(reloadApp), []);
  return null;
}
