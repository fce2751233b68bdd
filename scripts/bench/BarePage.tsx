import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Text } from "@/common/ui/Text";

const Tabs = createBottomTabNavigator();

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

/** What the start of the app is measured against: a page with the same five tabs and nothing else. */
export function AppRoot() {
  return (
    <NavigationContainer>
      <Tabs.Navigator>
        {Object.entries(tabs).map(([label, icon]) => (
          <Tabs.Screen
            key={label}
            name={label}
            component={Page}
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
