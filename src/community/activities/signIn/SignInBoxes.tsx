/*
 * Draws the boxes of text on the sign-in page: the operator's rules, and how points are exchanged.
 * Both hand a title and their content to one shared frame, and the look passed in settles minimum
 * height, line height and numbering. Rules are HTML, so they are built into a page and shown in a
 * web view, while the exchange lines are plain text put together from the fields of each type.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdUEditorWeb, createdWeb } from "@/common/webpage/pageBuilders";
import type { IntegralExchangeType } from "@/net/catalogue";
import type { SignInLook } from "./looks";
import { Ornament } from "./pictures";

interface BoxProps {
  title: string;
  look: SignInLook;
  children: ReactNode;
}

/**
 * boxHeight is only a minimum, 100 in the usual look and 300 in the tall ones, so longer content
 * makes the box grow.
 */
const Box = ({ title, look, children }: BoxProps) => (
  <View style={[styles.box, { minHeight: Screen.width(look.boxHeight) }]}>
    <View style={styles.heading}>
      <Ornament />
      <Text style={styles.title}>{title}</Text>
      <Ornament mirrored />
    </View>
    {children}
  </View>
);

const ruleStyles = `body { padding-bottom: 10px }
p { margin: 0 0 10px }
td, th { border: 1px solid #ccc; padding: 3px }`;

/** The operator may have written them with the rich-text editor, which marks the page's colour. */
const rulesPage = (rules: string): string =>
  /\sdata-background\s*=/i.test(rules)
    ? createdUEditorWeb(rules, ruleStyles)
    : createdWeb(rules, ruleStyles);

export function RulesBox({ rules, look }: { rules: string; look: SignInLook }) {
  // Without rules the box goes away, unless the look keeps it; then the title stands over an empty
  // frame.
  if (!rules && !look.keepsRules) return null;
  return (
    <Box title="签到规则" look={look}>
      {rules ? (
        <AutoHeightWebView
          source={{ html: rulesPage(rules), baseUrl: "" }}
          autoHeight
          enableH5Route
          width={Screen.width(630)}
          cover={<ActivityIndicator color="#aaaaaa" />}
        />
      ) : null}
    </Box>
  );
}

interface ExchangeBoxProps {
  types: readonly IntegralExchangeType[];
  look: SignInLook;
}

/**
 * Places count from 0 and the numbering from 1, so the first type gets numberOf(1). A missing
 * minimum or maximum reads as 0. Each line is its own key, which works because the four lines of a
 * type begin differently.
 */
export const ExchangeBox = ({ types, look }: ExchangeBoxProps) => (
  <Box title="积分兑换玩法" look={look}>
    {types.map((type, place) => (
      <View key={type.integralExcahngeId} style={styles.type}>
        {[
          `玩法${look.numberOf(place + 1)}`,
          "•签到积分-可登入会员中心-积分兑换",
          `•兑换方式：${type.name}`,
          `•兑换比例：${type.exchangeRatio}，单次最低消耗${type.exchangeMin ?? 0}积分，最高${type.exchangeMax ?? 0}积分。`,
        ].map((line) => (
          <Text key={line} style={[styles.line, { lineHeight: Screen.width(look.lineHeight) }]}>
            {line}
          </Text>
        ))}
      </View>
    ))}
  </Box>
);

const styles = StyleSheet.create({
  box: {
    width: Screen.width(702),
    marginTop: Screen.width(24),
    padding: Screen.width(30),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(20),
    marginBottom: Screen.width(20),
  },
  title: { color: "#a56123", fontSize: Screen.size(34), fontWeight: "bold" },
  type: { marginBottom: Screen.width(20) },
  line: { color: "#666", fontSize: Screen.size(26) },
});
