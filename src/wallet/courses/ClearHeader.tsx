import { StyleSheet } from "react-native";
import { PageHeader } from "@/shell/header/PageHeader";

/** Only a way back, over the picture at the top of a page. It scrolls away with that. */
export const ClearHeader = () => (
  <PageHeader center={null} right={null} noShowColor headerBoxStyle={styles.bar} />
);

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    zIndex: 100,
    backgroundColor: "transparent",
  },
});
