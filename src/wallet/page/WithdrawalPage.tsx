/*
 * Makes the full list of withdrawal methods scrollable, with a gap below it.
 */
import { ScrollView, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { WithdrawalList } from "./WithdrawalList";

export const WithdrawalPage = () => (
  <ScrollView>
    <WithdrawalList />
    <View style={{ height: Screen.width(40) }} />
  </ScrollView>
);
