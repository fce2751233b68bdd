/*
 * Lets the user pick one of four lessons and shows its title with six numbered pictures on a white
 * card. The chosen place in lessons is the only state; CategorySelect receives it and gets its
 * setter, and the card is drawn from the entry at that place. The pictures carry the instructions
 * themselves, so there are no captions.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CategorySelect } from "./CategorySelect";
import { Backdrop, Picture } from "./Picture";
import { TopayFrame } from "./TopayFrame";
import { useHelpPictures } from "./useHelpPictures";

/** Six pictures each, under "/pay_icon/topay/", with their height in design units. */
const lessons = [
  { title: "买币教程", picture: "buy", height: 453 },
  { title: "卖币教程", picture: "sale", height: 453 },
  { title: "充值教程", picture: "charge", height: 356 },
  { title: "提现教程", picture: "withdraw", height: 356 },
];
/**
 * Serves as file number and as key. Counting starts at 1, so the first lesson loads buy_1.png to
 * buy_6.png. The list is common to all lessons, so one with more or fewer pictures would need a
 * count of its own.
 */
const steps = [1, 2, 3, 4, 5, 6];

/** The lessons on the TOPay wallet. */
export function TopayCourseDetail() {
  const help = useHelpPictures();
  const [chosen, choose] = useState(0);
  // The lookup can give undefined as far as its type may tell, hence the check before the card.
  const lesson = lessons[chosen];
  // The pictures are 720 wide and the card pads 15 on both sides, which fills a 750-unit screen
  // exactly. As the keys are the same for each lesson, the six Picture elements stay mounted on a
  // change and just receive a new address and height.
  return (
    <TopayFrame>
      <Backdrop
        uri={`${help}/mobile/testclient/img/tutorial_head.4a2a943e.png`}
        style={styles.band}
      >
        <Text style={styles.bandText}>Topay钱包教程</Text>
        <View style={styles.rule} />
      </Backdrop>
      <CategorySelect
        titles={lessons.map(({ title }) => title)}
        chosen={chosen}
        onChoose={choose}
      />
      {lesson && (
        <View testID="lesson-card" style={styles.card}>
          <Text style={styles.title}>{lesson.title}</Text>
          {steps.map((step) => (
            <Picture
              key={step}
              uri={`${help}/pay_icon/topay/${lesson.picture}_${step}.png`}
              size={[720, lesson.height]}
            />
          ))}
        </View>
      )}
    </TopayFrame>
  );
}

/**
 * The band's height is fixed, so its text and rule are centred in it whatever the picture behind
 * them does.
 */
const styles = StyleSheet.create({
  band: {
    height: Screen.width(160),
    marginVertical: Screen.width(36),
    alignItems: "center",
    justifyContent: "center",
  },
  bandText: { color: "#e6bd7f", fontSize: Screen.size(40) },
  rule: {
    width: Screen.width(150),
    height: 1,
    marginTop: Screen.width(24),
    backgroundColor: "#fff",
  },
  card: {
    alignItems: "center",
    marginTop: Screen.width(36),
    marginBottom: Screen.width(24),
    paddingHorizontal: Screen.width(15),
    paddingVertical: Screen.width(40),
    backgroundColor: "#fff",
  },
  title: { marginVertical: Screen.width(40), color: "#333", fontSize: Screen.size(40) },
});
