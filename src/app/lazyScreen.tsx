import { type ComponentType, useEffect, useState } from "react";

/** How the navigators ask for a screen. `preload` fetches its code ahead of the first opening. */
export type LoadScreen = (() => ComponentType<never>) & { preload?: () => Promise<void> };

/**
 * A screen whose code is loaded when it is first opened, so that a start pays only for what it
 * shows: `lazyScreen(() => import("./Wallet"), "Wallet")`.
 *
 * React's own `lazy` holds a loaded screen back for up to 300 ms, lest a placeholder flickers. Here
 * is no placeholder, and nothing to wait for.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<{ [name in Name]: ComponentType<never> }>,
  name: Name,
): LoadScreen {
  let loaded: ComponentType<object> | undefined;
  const preload = async () => {
    loaded ??= (await load())[name] as ComponentType<object>;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, at load.
  function Screen(props: object) {
    const [Content, setContent] = useState(() => loaded);
    const [failure, setFailure] = useState<unknown>();
    useEffect(() => {
      if (!Content) preload().then(() => setContent(() => loaded), setFailure);
    }, [Content]);
    // To the error page, which offers another try.
    if (failure) throw failure;
    return Content ? <Content {...props} /> : null;
  }

  return Object.assign(() => Screen, { preload });
}
