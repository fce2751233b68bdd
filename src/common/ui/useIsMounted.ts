import { useEffect, useRef } from "react";

/** Tells whether the caller still stands, for work that goes on after a wait. */
export function useIsMounted(): () => boolean {
  const stands = useRef(false);
  useEffect(() => {
    stands.current = true;
    return () => {
      stands.current = false;
    };
  }, []);
  return () => stands.current;
}
