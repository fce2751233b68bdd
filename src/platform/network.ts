import NetInfo from "@react-native-community/netinfo";

/** The network that the phone last spoke of, also to a listener that is gone by now. */
let last: string | undefined;

/** Calls `changed` when the phone goes on or off line or takes another network. Returns how to stop. */
export function onNetworkChange(changed: () => void): () => void {
  return NetInfo.addEventListener(({ type, isConnected }) => {
    const now = isConnected === false ? "none" : type;
    const before = last;
    last = now;
    // A new listener is first told how things stand.
    if (before !== undefined && before !== now) changed();
  });
}
