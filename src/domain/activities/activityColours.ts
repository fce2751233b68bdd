import { useConfig } from "@/store/config/read";
import { type Theme, useTheme } from "@/store/config/theme";

/** What the screens of member activities and prize wheels paint with. */
export interface ActivityColours {
  appBg: string;
  headerBg: string;
  /** On the header: its title, the frame of its segments and the chosen one. */
  mainColor: string;
  /** Bars of tabs and cards, and the texts of unselected tabs. */
  tabContainerStyle: string;
  tabTextCl: string;
  /** The selected filter, and the texts of the selected and of the other ones. */
  mainCl: string;
  t1: string;
  t2: string;
  /** Titles and values; what stands beside them. */
  t3: string;
  t4: string;
  /** What is selected, and buttons. */
  t5: string;
  /** The application's form: ground, button text, labels, borders. */
  t6: string;
  t7: string;
  t8: string;
  bC: string;
  /** Labels of records. */
  t9: string;
}

const light = {
  appBg: "#EEE",
  tabContainerStyle: "#fff",
  mainCl: "#fff",
  tabTextCl: "#333",
  t2: "#666",
  t3: "#333333",
  t4: "#666666",
  t6: "#fff",
  t7: "#fff",
  t8: "#999",
  t9: "#999",
  bC: "#DBDBDB",
};

/** Brown and gold, for the one home that looks so. */
const dark = {
  appBg: "#322A22",
  tabContainerStyle: "#251B12",
  mainCl: "#CDAB58",
  tabTextCl: "#7A6B42",
  t1: "#251B12",
  t2: "#CDAB58",
  t3: "#CDAB58",
  t4: "#7A6B42",
  t5: "#CDAB58",
  t6: "#342A21",
  t7: "#333",
  t8: "#CDAB58",
  t9: "#7A6B42",
  bC: "#CDAB58",
};

const activityColours = (
  home: string | undefined,
  { headerBgColor, headerColor, themeColor }: Theme,
): ActivityColours => ({
  headerBg: headerBgColor,
  mainColor: headerColor,
  ...(home === "Pasane" ? dark : { ...light, t1: themeColor, t5: themeColor }),
});

export function useActivityColours(): ActivityColours {
  const { template } = useConfig("app_config");
  return activityColours(template?.indexApp || template?.index, useTheme());
}
