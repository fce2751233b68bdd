/*
 * Shows the activities by group and, to members who are logged in, a second page with their
 * applications. The outer component only picks a key from the account, so a change of account
 * discards all state beneath it. Within, the header's segments and the pages share one selection,
 * while the groups load their names and keep a selection of their own.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { LoadingView } from "@/common/ui/LoadingView";
import { TabBar } from "@/common/ui/TabBar";
import { TabPages } from "@/common/ui/TabPages";
import { useIsInView } from "@/common/ui/useIsInView";
import { usePage } from "@/common/ui/usePage";
import { useActivityColours } from "@/domain/activities/activityColours";
import { useRunningClock } from "@/domain/periods/serverClock";
import { ApiGetAllGroupName } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { RetryView } from "@/shell/ui/RetryView";
import { useApplicationsSent } from "../detail/applications";
import { HeaderSegments, HeaderTitle } from "../HeaderSegments";
import { ActivityGroup } from "./ActivityGroup";
import { ApplicationRecords } from "./ApplicationRecords";

/**
 * Guests get only the first entry, so the activities have to stay at the front.
 */
const pages = [
  { key: "activities", title: "活动中心" },
  { key: "records", title: "申请记录" },
];

/** Activities that members apply for, and their applications. Another member starts afresh. */
export function ActivitiesHome({ route }: ScreenProps<"ActivitiesHome">) {
  const isLoggedIn = useIsLoggedIn();
  const { memberAccount } = useMember();
  // All guests share the key "". Logging out therefore mounts the centre anew with `selected` at
  // 0, and nobody is left on the records page, which guests don't have.
  return (
    <Centre
      key={isLoggedIn ? memberAccount : ""}
      isLoggedIn={isLoggedIn}
      back={route?.params?.back === true}
    />
  );
}

function Centre({ isLoggedIn, back }: { isLoggedIn: boolean; back: boolean }) {
  const colours = useActivityColours();
  // Serves only as the key of the records page: when it changes, that page is mounted afresh
  // instead of keeping what it had loaded.
  const applications = useApplicationsSent();
  const [selected, setSelected] = useState(0);
  // Ties the running of the clock to whether this screen is in view.
  useRunningClock(useIsInView());
  // For `left`, undefined leaves the choice to `PageView`, while null says that nothing is to
  // stand there. Swiping is off, so pages change through the header.
  return (
    <PageView
      content="normal"
      appBackgroundColor={colours.appBg}
      headerBgColor={colours.headerBg}
      left={back ? undefined : null}
      center={
        isLoggedIn ? (
          <HeaderSegments
            titles={pages.map(({ title }) => title)}
            selected={selected}
            onSelect={setSelected}
          />
        ) : (
          <HeaderTitle title="活动中心" />
        )
      }
    >
      <TabPages
        tabs={isLoggedIn ? pages : pages.slice(0, 1)}
        selected={selected}
        onSelect={setSelected}
        swipes={false}
        renderPage={({ key }) =>
          key === "records" ? <ApplicationRecords key={applications} /> : <Groups />
        }
      />
    </PageView>
  );
}

/** What follows an "@" only sorts the groups in the back office. */
const nameOf = (group: string): string => group.split("@")[0] ?? "";

function Groups() {
  const colours = useActivityColours();
  // An answer without data becomes an empty list, from which only the tab of all activities is
  // made.
  const groups = usePage({ load: async () => dataOf(await ApiGetAllGroupName()) ?? [] });
  // A press on the lit group starts it again, too.
  const [{ selected, visit }, setChosen] = useState({ selected: 0, visit: 0 });
  if (groups.pageState === 1) return <LoadingView />;
  if (groups.pageState === 3) return <RetryView onPress={groups.retry} />;

  // The whole text of a group is the key, since names may be equal once cut: "a@1" and "a@2" both
  // read "a". The first tab has a name apart from its title, because the title is only for display
  // and the empty name is what goes to `ActivityGroup`.
  const tabs = [
    { key: "all", title: "全部活动", name: "" },
    ...(groups.data ?? []).map((group) => ({
      key: group,
      title: nameOf(group),
      name: nameOf(group),
    })),
  ];
  // A position past the end, as a shorter list would leave it, falls back to the first tab.
  const tab = tabs[selected] ?? tabs[0];
  // `ActivityGroup` is keyed by `visit`, not by the group. A press on tab 0 while it is lit turns
  // 0 and 0 into 0 and 1: the name stays, but the new key mounts the list again.
  return (
    <View style={styles.fill}>
      <TabBar
        tabs={tabs}
        selected={selected}
        onSelect={(position) => setChosen({ selected: position, visit: visit + 1 })}
        look={{
          height: 88,
          background: colours.tabContainerStyle,
          color: colours.tabTextCl,
          selectedColor: colours.t5,
          mark: { color: colours.t5, height: 2 },
          fitTitles: true,
        }}
      />
      <ActivityGroup key={visit} groupName={tab?.name ?? ""} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
