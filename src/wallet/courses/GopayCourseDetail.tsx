/*
 * Shows the lesson named by the route's type parameter: a band on top, then its pictures one below
 * the other, all on one common width. The lesson's data come from gopayLessons and the pictures'
 * host from the config.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useConfig } from "@/store/config/read";
import { gopayLessons } from "./gopayLessons";
import { Picture } from "./Picture";

/** One lesson on the GOPay wallet, in pictures. */
export function GopayCourseDetail({ route }: ScreenProps<"GopayCourseDetail">) {
  const { cdn } = useConfig("site_config");
  // A missing or unknown type finds no lesson; the page then shows its title and an empty body
  // instead of failing.
  const lesson = gopayLessons[route.params?.type ?? ""];
  const { inset = 0, isFitted } = lesson ?? {};
  // The inset is taken off both sides of a 750-unit screen, so 30 would leave 690. Without a
  // lesson or an inset it is 0 and the pictures run from edge to edge.
  const width = 750 - 2 * inset;
  // Heights come from the lesson and do not shrink with the inset. The dividing line goes under
  // every picture but the last: with four, places 0 to 2 get it.
  return (
    <PageView title="GOPay教程" right={null} appBackgroundColor="#fff">
      {lesson && (
        <View style={styles.column}>
          <Picture uri={`${cdn}/app/help/gopay/${lesson.band}`} size={[width, 216]} />
          {lesson.pictures.map(([name, height], place) => (
            <View
              key={name}
              style={[styles.step, place < lesson.pictures.length - 1 && styles.ruled]}
            >
              <Picture
                uri={`${cdn}/app/help/gopay/${name}`}
                size={[width, height]}
                fit={isFitted ? "contain" : undefined}
              />
            </View>
          ))}
        </View>
      )}
    </PageView>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center" },
  step: { paddingVertical: Screen.width(30) },
  ruled: { borderBottomWidth: 1, borderBottomColor: "#eee" },
});
