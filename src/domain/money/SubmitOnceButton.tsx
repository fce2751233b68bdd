import { useState } from "react";
import { RT } from "@/common/overlay/RT";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useIsMounted } from "@/common/ui/useIsMounted";
import { LoadingButton } from "@/shell/ui/LoadingButton";

interface SubmitOnceButtonProps<Order> {
  title: string;
  /** Sends the order, all waits included, and gives it once it stands. */
  submit: () => Promise<Order | undefined> | Order | undefined;
  /** Leads on, unless the member has left meanwhile. */
  onPlaced?: (order: Order) => void;
  /** The form may place further orders. Otherwise the button is spent after one. */
  again?: boolean;
  /** The caller knows that it is placed. */
  isSubmitted?: boolean;
  /** What a press on the spent button says. */
  submittedTip?: string;
}

/** The button that places an order: ready, under way, and spent once the order stands. */
export function SubmitOnceButton<Order>({
  title,
  submit,
  onPlaced,
  again = false,
  isSubmitted = false,
  submittedTip = "已提交",
}: SubmitOnceButtonProps<Order>) {
  const isMounted = useIsMounted();
  const [isPlaced, setPlaced] = useState(false);
  const [press, isBusy] = useBusyPress(async () => {
    const order = await submit();
    if (order === undefined || !isMounted()) return;
    setPlaced(!again);
    onPlaced?.(order);
  });
  if (isPlaced || isSubmitted) {
    return (
      <LoadingButton
        title="已提交"
        containerStyle={{ backgroundColor: "#c4c4c4" }}
        textStyle={{ color: "#fff" }}
        onClick={() => RT.toast(submittedTip)}
      />
    );
  }
  return <LoadingButton testID="submit" title={title} loading={isBusy} onClick={press} />;
}
