/*
 * Lets the user pick a lesson from okpayLessons and shows its steps as captions with pictures on a
 * white card. The chosen place in the list is the only state: CategorySelect receives it with the
 * titles and gets the setter, and a change redraws the card with the other lesson.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CategorySelect } from "./CategorySelect";
import { OkpayFrame } from "./OkpayFrame";
import { okpayLessons } from "./okpayLessons";
import { Picture } from "./Picture";
import { useHelpPictures } from "./useHelpPictures";

/** The lessons on the OKPay wallet. */
export function OkpayCourseDetail() {
  const help = useHelpPictures();
  // A place in okpayLessons, not a title, so the page opens on the first lesson. CategorySelect
  // gets the titles in the same order, which is what makes its places fit this list.
  const [chosen, choose] = useState(0);
  // Undefined if the list is empty or the place lies past its end; the card is then left out.
  const lesson = okpayLessons[chosen];
  // A step's picture is found by its place, counted from 0: the third step loads 2.png from the
  // lesson's folder. Inserting or moving a step therefore means renumbering the pictures too. The
  // step's text is its key and must not occur twice in one lesson.
  return (
    <OkpayFrame>
      <View style={styles.band}>
        <Picture uri={`${help}/app/help/okpay/title.png`} size={[540, 36]} fit="contain" />
        <View style={styles.rule} />
      </View>
      <CategorySelect
        titles={okpayLessons.map(({ title }) => title)}
        chosen={chosen}
        onChoose={choose}
      />
      {lesson && (
        <View testID="lesson-card" style={styles.card}>
          <Text style={styles.title}>{lesson.title}</Text>
          {lesson.steps.map((step, place) => (
            <View key={step} style={styles.step}>
              <Text style={styles.caption}>{step}</Text>
              <Picture
                uri={`${help}/pay_icon/okpay/${lesson.folder}/${place}.png`}
                size={[374, 574]}
                fit="contain"
              />
            </View>
          ))}
        </View>
      )}
    </OkpayFrame>
  );
}

/**
 * The card brings its own white ground because its texts are dark and the frame around it is dark
 * as well.
 */
const styles = StyleSheet.create({
  band: {
    height: Screen.width(156),
    marginVertical: Screen.width(36),
    paddingTop: Screen.width(24),
    alignItems: "center",
  },
  rule: {
    width: Screen.width(160),
    height: 2,
    marginTop: Screen.width(40),
    backgroundColor: "#fff",
  },
  card: {
    alignItems: "center",
    marginHorizontal: Screen.width(42),
    marginTop: Screen.width(36),
    marginBottom: Screen.width(24),
    backgroundColor: "#fff",
  },
  title: {
    marginTop: Screen.width(72),
    marginBottom: Screen.width(20),
    color: "#333",
    fontSize: Screen.size(40),
  },
  step: { alignItems: "center", marginVertical: Screen.width(62) },
  caption: {
    marginBottom: Screen.width(24),
    paddingHorizontal: Screen.width(24),
    textAlign: "center",
    color: "#333",
    fontSize: Screen.size(28),
  },
});
