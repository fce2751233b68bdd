import { BackHandler } from "react-native";
import {
  type BackKeyLayer,
  type BackKeyListener,
  createBackKeyListeners,
} from "./backKeyListeners";

const listeners = createBackKeyListeners();
let subscription: { remove(): void } | undefined;

/**
 * The phone's back key. The system asks its newest subscriber first, and the navigation container
 * is one too: so ours is renewed with every listener, to stand before it.
 */
export function onBackKey(listener: BackKeyListener, layer?: BackKeyLayer): () => void {
  const remove = listeners.add(listener, layer);
  subscription?.remove();
  subscription = BackHandler.addEventListener("hardwareBackPress", listeners.press);
  return remove;
}
