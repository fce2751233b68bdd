import { StyleSheet } from "react-native";
import { BackButton } from "@/shell/header/BackButton";
import { PageHeader } from "@/shell/header/PageHeader";

/** Only a way back, over the picture at the top of a page. It scrolls away with that. */
export const ClearHeader = () => (
  <PageHeader
    left={<BackButton color="#fff" />}
    center={null}
    right={null}
    noShowColor
    headerBoxStyle={styles.bar}
  />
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
