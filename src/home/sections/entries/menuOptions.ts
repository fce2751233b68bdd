import { isOff } from "@/common/logic/isOn";
import type { MenuOption } from "@/store/config/types";
import type { EntryAction, EntryVisitor } from "./quickEntries";

/** Who sees an option, by what it says it needs. Anything else, a text included, hides it. */
const audiences = new Map<unknown, (visitor: EntryVisitor) => boolean>([
  [0, () => true],
  [1, ({ isGuest }) => !isGuest],
  [2, ({ isGuest }) => isGuest],
]);

/** The options that this visitor sees. Trial accounts may be switched off. */
export const shownOptions = <Option extends MenuOption>(
  options: readonly Option[],
  visitor: EntryVisitor,
): Option[] =>
  options.filter(
    ({ type, isNeedToken }) =>
      (audiences.get(isNeedToken)?.(visitor) ?? false) &&
      !(type === "tryPlay" && isOff(visitor.switches.is_open_try)),
  );

/** What a tap does. */
export function optionAction({ type, navigate, param, query }: MenuOption): EntryAction {
  if (type === "kefu" || type === "tryPlay") return { do: type };
  return type === "link" && navigate
    ? { do: "openRoute", name: navigate, query: param ?? query }
    : { do: "nothing" };
}
