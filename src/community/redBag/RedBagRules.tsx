/*
 * Turns the rules' HTML into a page and shows it in a web view. The kind decides the page builder,
 * the width and the colour of the cover; empty rules render nothing.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdUEditorWeb, createdWeb } from "@/common/webpage/pageBuilders";
import type { RedBagLook } from "./looks";

/**
 * The extra declarations land inside the paragraph rule, so they colour paragraphs and not the
 * tables around them.
 */
const spaced = (more = "") => `.editor-box-yf { padding-bottom: 10px }
.editor-box-yf p { margin: 0 0 10px; font-size: 13.42px; line-height: 1.37; ${more} }
table { border-collapse: collapse }`;

/**
 * Typed by the look's own kinds: a kind added there doesn't compile until it has a builder here.
 */
const pages: Record<RedBagLook["rules"], (rules: string) => string> = {
  onRed: (rules) => createdUEditorWeb(rules, spaced("color: #fff")),
  plain: (rules) => createdWeb(rules),
  spaced: (rules) => createdWeb(rules, spaced()),
};

/** The rules as the operator wrote them. */
export const RedBagRules = ({ rules, kind }: { rules: string; kind: RedBagLook["rules"] }) =>
  rules ? (
    <AutoHeightWebView
      source={{ html: pages[kind](rules), baseUrl: "" }}
      autoHeight
      enableH5Route
      width={Screen.width(kind === "onRed" ? 702 : 640)}
      cover={
        <View style={[styles.cover, { backgroundColor: kind === "onRed" ? "#ff9c00" : "#fff" }]}>
          <ActivityIndicator color="#aaaaaa" />
        </View>
      }
    />
  ) : null;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
