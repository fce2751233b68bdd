import { useState } from "react";
import { RT } from "@/common/overlay/RT";
import { useIsMounted } from "@/common/ui/useIsMounted";
import { useOnce } from "@/common/ui/useOnce";
import { LoadingButton } from "@/shell/ui/LoadingButton";

interface SubmitOnceButtonProps<Order> {
  title: string;
  /** Sends the order, all waits included. Gives it once it stands: no second one follows then. */
  submit: () => Promise<Order | undefined> | Order | undefined;
  /** Leads on, unless the member has left meanwhile. */
  onPlaced?: (order: Order) => void;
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
  isSubmitted = false,
  submittedTip = "已提交",
}: SubmitOnceButtonProps<Order>) {
  const isMounted = useIsMounted();
  const [isBusy, setBusy] = useState(false);
  const [isPlaced, setPlaced] = useState(false);
  const press = useOnce(async () => {
    setBusy(true);
    const order = await Promise.resolve()
      .then(submit)
      .finally(() => setBusy(false));
    if (order === undefined || !isMounted()) return;
    setPlaced(true);
    onPlaced?.(order);
  });
  if (isPlaced || isSubmitted) {
    return (
      <LoadingButton
        title="已提交"
        containerStyle={{ backgroundColor: "#c4c4c4" }}
        onClick={() => RT.toast(submittedTip)}
      />
    );
  }
  return <LoadingButton testID="submit" title={title} loading={isBusy} onClick={press} />;
}
