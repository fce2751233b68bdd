/*
 * Wraps the OKPay pages in WalletCourseFrame with their logo, one dark colour for header and page,
 * and the route names of introduction and lessons.
 */
import type { ReactNode } from "react";
import { useHelpPictures } from "./useHelpPictures";
import { WalletCourseFrame } from "./WalletCourseFrame";

const dark = "#1f1e25";

export const OkpayFrame = ({ children }: { children: ReactNode }) => (
  <WalletCourseFrame
    logo={{ uri: `${useHelpPictures()}/app/help/okpay/logo_index.png`, size: [200, 30] }}
    headerColor={dark}
    pageColor={dark}
    home="OkpayCourse"
    lessons="OkpayCourseDetail"
  >
    {children}
  </WalletCourseFrame>
);
