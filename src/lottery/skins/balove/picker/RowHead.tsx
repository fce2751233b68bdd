import { type RowProps, UsualRowHead } from "@/lottery/official/picker/PickRows";

/** A single row needs no title; buttons for quick picks have one all the same. */
export const RowHead = (props: RowProps) => {
  const { filterHandle, pickerTitle = [] } = props.pickConfig;
  return filterHandle.length > 0 || pickerTitle.length > 1 ? <UsualRowHead {...props} /> : null;
};
