import { withMask } from "@/common/overlay/RT";
import { dispatch } from "@/store";
import { knowMember } from "@/store/user/operations";

/** Asks again who the member is, and tells whether it is known now. If not, the client says why. */
export const askMember = (): Promise<boolean> =>
  withMask(undefined, () => dispatch(knowMember())).then(
    () => true,
    () => false,
  );
