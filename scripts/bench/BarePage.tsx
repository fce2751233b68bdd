/*
 * Renders the yardstick for the start and tap figures: five tabs, one of which holds a hundred
 * options that can be picked. A press flips the option's own state and sends the change to the
 * page above, which sums it into the bet count. bench.mjs has it built by naming it in BENCH_ROOT,
 * and the measurements find its tabs and options by their test ids.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, TouchableWithoutFeedback, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Text } from "@/common/ui/Text";

const Tabs = createBottomTabNavigator();

/**
 * Labels with their icon names. The labels end up in the test ids too: start.mjs waits for tab-首页
 * and tap.mjs opens tab-购彩, so renaming either breaks a measurement.
 */
const tabs = {
  首页: "shouye",
  购彩: "goucai",
  开奖: "kaijianglishi",
  优惠: "youhuixinxi",
  我的: "wode",
};

const Page = () => (
  <View>
    <Text>tolvek</Text>
  </View>
);

function Option({ name, onPick }: { name: string; onPick: (more: number) => void }) {
  const [isOn, setOn] = useState(false);
  // isOn is still the value from before the press in both lines: the first press sends 1, the
  // second -1.
  const press = () => {
    setOn(!isOn);
    onPick(isOn ? -1 : 1);
  };
  return (
    <TouchableWithoutFeedback onPress={press}>
      <View testID={`option-${name}`} style={[styles.option, isOn && styles.picked]}>
        <Text>{name}</Text>
      </View>
    </TouchableWithoutFeedback>
  );
}

/**
 * The names run from "00" to "99"; tap.mjs taps "01" to "08".
 */
const hundred = Array.from({ length: 100 }, (_, i) => String(i).padStart(2, "0"));

/** What a tap on a bet screen is measured against: it, too, tells how many bets are picked. */
function Options() {
  const [bets, setBets] = useState(0);
  const add = (more: number) => setBets((now) => now + more);
  return (
    <View>
      <View style={styles.options}>
        {hundred.map((name) => (
          <Option key={name} name={name} onPick={add} />
        ))}
      </View>
      <Text>{`共${bets}注`}</Text>
    </View>
  );
}

/** What the start of the app is measured against: a page with the same five tabs and nothing else. */
export function AppRoot() {
  return (
    <NavigationContainer>
      <Tabs.Navigator>
        {Object.entries(tabs).map(([label, icon]) => (
          <Tabs.Screen
            key={label}
            name={label}
            component={label === "购彩" ? Options : Page}
            options={{
              tabBarButtonTestID: `tab-${label}`,
              tabBarIcon: ({ color }) => <Icon name={icon} size={22} color={color} />,
            }}
          />
        ))}
      </Tabs.Navigator>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: "row", flexWrap: "wrap" },
  option: { width: "10%", height: 36, alignItems: "center", justifyContent: "center" },
  picked: { backgroundColor: "#fd0" },
});
