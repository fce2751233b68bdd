import NetInfo from "@react-native-community/netinfo";

let online = true;

/** What the phone last said; true until it has said anything. */
export const isOnline = (): boolean => online;

/** Calls `changed` when the phone goes on or off line. Returns how to stop. */
export function onNetworkChange(changed: (online: boolean) => void): () => void {
  return NetInfo.addEventListener((state) => {
    const now = state.isConnected !== false;
    if (now === online) return;
    online = now;
    changed(now);
  });
}
