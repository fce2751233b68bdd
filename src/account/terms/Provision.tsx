/*
 * Shows the terms of service as headed sections of paragraphs, with a button below them that opens
 * the registration. The text comes from termsOf, which weaves in the site's name from the config.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useConfig } from "@/store/config/read";
import { termsOf } from "./termsText";

/** The terms of service, with the way back to the registration. */
export function Provision() {
  // Without the fallback, a missing name would be printed as "undefined" in the middle of the
  // sentences.
  const site = useConfig("site_config").name ?? "";
  // Headings and paragraphs are their own keys, so no two siblings may have the same text; the
  // numbers they begin with keep them apart.
  return (
    <PageView title="注册" appBackgroundColor="#ffffff">
      <View style={styles.page}>
        {termsOf(site).map(({ heading, paragraphs }) => (
          <View key={heading}>
            <Text style={[styles.text, styles.heading]}>{heading}</Text>
            {paragraphs.map((paragraph) => (
              <Text key={paragraph} style={styles.text}>
                {paragraph}
              </Text>
            ))}
          </View>
        ))}
        <LoadingButton
          testID="go-register"
          title="去注册"
          containerStyle={styles.button}
          onClick={() => NavigationUtil.goPage("Register")}
        />
      </View>
    </PageView>
  );
}

const styles = StyleSheet.create({
  page: { padding: Screen.width(24), backgroundColor: "#ffffff" },
  text: {
    marginTop: Screen.width(18),
    marginBottom: Screen.width(14),
    fontSize: Screen.size(26),
    lineHeight: Screen.width(40),
    color: "#555555",
  },
  heading: { fontSize: Screen.size(30), fontWeight: "600", color: "#333333" },
  button: { marginVertical: Screen.width(30) },
});
