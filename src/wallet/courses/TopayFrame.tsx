/*
 * Wraps the TOPay pages in WalletCourseFrame with their logo, header colour and the route names of
 * introduction and lessons.
 */
import type { ReactNode } from "react";
import { useHelpPictures } from "./useHelpPictures";
import { WalletCourseFrame } from "./WalletCourseFrame";

export const topayDark = "#3b3940";

export const TopayFrame = ({
  pageColor = topayDark,
  children,
}: {
  /**
   * Changes the page alone; the header stays topayDark, so a page with dark text can ask for white
   * here.
   */
  pageColor?: string;
  children: ReactNode;
}) => (
  <WalletCourseFrame
    logo={{ uri: `${useHelpPictures("topay")}/static/img/logo.08d9f2dc.png`, size: [183, 67] }}
    headerColor={topayDark}
    pageColor={pageColor}
    home="TopayCourse"
    lessons="TopayCourseDetail"
  >
    {children}
  </WalletCourseFrame>
);
