/*
 * Shows the play groups as chips, official and credit ones apart, and below them what belongs to
 * the group in view. A press on a group goes to choose, and the lower part follows once plays
 * holds the new group. A press on a play sends the group and the play together and then closes the
 * list. The current group comes with the props, whereas the current play is read live from the
 * desk's picker.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { playsOf } from "@/lottery/official/picker/picks";
import type { PlaywayNode } from "@/net/catalogue";
import type { SkinLook } from "../look";
import { isCredit, isSameGroup } from "./groups";
import type { PlayChoice } from "./useDesk";

interface PlayChipsProps {
  plays: PlayChoice;
  look: SkinLook;
  close: () => void;
}

/** The play groups, and below them what the group in view has to choose from. */
export function PlayChips({ plays, look, close }: PlayChipsProps) {
  const { desk, groups, group: current, choose } = plays;
  const currentPlay = useLiveState(desk.picker, (state) => state.playwayCurr?.playwayCode);
  // Groups of both kinds bear the same names.
  const kinds = [
    { name: "官方玩法", ofKind: groups.filter((group) => !isCredit(group)) },
    { name: "信用玩法", ofKind: groups.filter(isCredit) },
  ].filter(({ ofKind }) => ofKind.length > 0);
  // Called as a plain function and not used as a component: a component defined inside a render
  // would be a new type each time, and all its chips would be mounted again.
  const chips = (ofKind: readonly PlaywayNode[]) => (
    <View style={styles.chips}>
      {ofKind.map((group) => {
        const isShown = isSameGroup(group, current);
        return (
          <Pressable
            key={`${group.model}${group.playwayTypeCode}`}
            testID={`group-${group.playwayTypeCode}`}
            style={[styles.chip, isShown && { backgroundColor: look.accent }]}
            onPress={() => {
              // The group in view is not chosen a second time, but a press on it can still close
              // the list: it does so for a credit group and for an official one with at most one
              // play.
              if (!isShown) choose(group);
              // With several plays it stays, for the member to choose another one.
              if (isCredit(group) || playsOf(group).length < 2) close();
            }}
          >
            <Text style={[styles.text, isShown && { color: look.onAccent }]}>
              {group.playwayTypeName}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
  // A kind without groups has been filtered out above, so the headings show only where both kinds
  // are there to be told apart. Below, a credit group gets a single chip that is always marked and
  // only closes the list, while an official group gets one section for each of its parts. With no
  // subNodes nothing is drawn there.
  return (
    <>
      <View style={styles.groups}>
        {kinds.map(({ name, ofKind }) => (
          <View key={name}>
            {kinds.length > 1 && <Text style={styles.kind}>{name}</Text>}
            {chips(ofKind)}
          </View>
        ))}
      </View>
      {isCredit(current) ? (
        <Plays name="一元模式">
          <Chip look={look} isShown name={current?.playwayTypeName} press={close} />
        </Plays>
      ) : (
        current?.subNodes?.map((part) => (
          <Plays key={part.playwayTypeCode} name={part.playwayTypeName}>
            {part.subNodes?.map((play) => (
              <Chip
                key={play.playwayCode}
                testID={`play-${play.playwayCode}`}
                look={look}
                isShown={play.playwayCode === currentPlay}
                name={play.playwayName}
                press={() => {
                  // choose takes the group first, so the current one goes along with the play. The
                  // play already in view is not chosen again; the press just closes the list.
                  if (play.playwayCode !== currentPlay) choose(current, play);
                  close();
                }}
              />
            ))}
          </Plays>
        ))
      )}
    </>
  );
}

/**
 * The line at the left needs no height of its own. A row stretches its children, so the rail is as
 * tall as the chips beside it, also when they wrap, and the line's flex of 1 fills what the dot
 * leaves.
 */
const Plays = ({ name, children }: { name: string | undefined; children: ReactNode }) => (
  <View style={styles.part}>
    <View style={styles.rail}>
      <View style={styles.dot} />
      <View style={styles.line} />
    </View>
    <View style={styles.fill}>
      <Text style={styles.label}>{name}</Text>
      <View style={styles.chips}>{children}</View>
    </View>
  </View>
);

/**
 * The chip of a credit group passes no testID, and a name that is undefined leaves the chip's text
 * empty.
 */
interface ChipProps {
  look: SkinLook;
  isShown: boolean;
  name: string | undefined;
  press: () => void;
  testID?: string;
}

/**
 * The chosen play is marked with a border and a faint ground, whereas a chosen group above is
 * filled with the accent colour, so the two levels can be told apart.
 */
const Chip = ({ look, isShown, name, press, testID }: ChipProps) => (
  <Pressable
    testID={testID}
    style={[styles.chip, isShown && { borderColor: look.accent, backgroundColor: look.faint }]}
    onPress={press}
  >
    <Text style={[styles.text, isShown && { color: look.accent }]}>{name}</Text>
  </Pressable>
);

/**
 * Every chip has a border 1 wide that is transparent until it is coloured. Adding the border only
 * to the chosen one would change its size and shift the chips after it.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: Screen.width(14) },
  kind: { paddingBottom: Screen.width(12), color: quietText, fontSize: Screen.size(24) },
  groups: {
    gap: Screen.width(20),
    padding: Screen.width(20),
    backgroundColor: "#fff",
    boxShadow: "0 2px 6px rgba(0,0,0,0.08)",
  },
  chip: {
    minHeight: Screen.width(64),
    paddingHorizontal: Screen.width(20),
    borderWidth: 1,
    borderColor: "transparent",
    borderRadius: Screen.width(10),
    backgroundColor: "#f4f4f4",
    justifyContent: "center",
  },
  text: { color: "#333", fontSize: Screen.size(26) },
  part: { flexDirection: "row", paddingHorizontal: Screen.width(20) },
  rail: { alignItems: "center", width: Screen.width(24), paddingTop: Screen.width(34) },
  dot: {
    width: Screen.width(12),
    height: Screen.width(12),
    borderRadius: Screen.width(6),
    backgroundColor: "#c9c9c9",
  },
  line: { flex: 1, width: 1, marginTop: Screen.width(6), backgroundColor: "#e2e2e2" },
  fill: { flex: 1, paddingLeft: Screen.width(12), paddingBottom: Screen.width(12) },
  label: { paddingVertical: Screen.width(20), color: quietText, fontSize: Screen.size(26) },
});
