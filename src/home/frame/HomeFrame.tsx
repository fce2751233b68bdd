import { Fragment, type ReactNode, useDeferredValue, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useAppReturn } from "@/common/ui/useReturn";
import type { PageHeaderProps } from "@/shell/header/PageHeader";
import { useVisitor } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import { useTheme } from "@/store/config/theme";
import { homeLoads, repeatNews } from "./homeLoads";
import { useHomeState } from "./homeState";
import { formatIndexInitErrorTips } from "./loadFailures";
import { MemberRefresh, type RefreshOccasion } from "./MemberRefresh";
import { forgetIndexPageInit, type InitTask, runIndexPageInit } from "./runLoads";

interface HomeFrameProps {
  /** The page's header. A home that draws its own among its sections leaves this out. */
  header?: PageHeaderProps;
  /** In its place: one of the home's own, which stands from the start. */
  bar?: ReactNode;
  /** What this home loads beside what every home does. */
  furtherLoads?: readonly InitTask[];
  /** False: who has won what isn't asked for. */
  loadsWinners?: boolean;
  /**
   * The sections stand only once everything has come, and the page says so meanwhile. Otherwise
   * each section stands as soon as it has its data.
   */
  waits?: boolean;
  /** When the member is asked for again; without it, only while they aren't known. */
  refreshesMember?: RefreshOccasion;
  /**
   * What a failed start shows in the place of the sections: another try, or that and its reasons.
   * "section": they stay, and the home places `HomeRetry` among them.
   */
  failure?: "retry" | "reasons" | "section";
  /** Lies over the page. */
  floating?: ReactNode;
  children: ReactNode;
}

/** What every home page stands in. It runs the start; the sections inside find their own data. */
export function HomeFrame({
  header,
  bar,
  furtherLoads = [],
  loadsWinners = true,
  waits = false,
  refreshesMember,
  failure = "retry",
  floating,
  children,
}: HomeFrameProps) {
  const { isDark, bg1 } = useTheme();
  const loadStatu = useHomeState((home) => home.loadStatu);
  const reasons = useHomeState((home) => home.initLoadErrors);
  const load = () => runIndexPageInit([...homeLoads(loadsWinners), ...furtherLoads]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the home opens
  useEffect(() => {
    load();
    return forgetIndexPageInit;
  }, []);

  // The home stands for days, and a notice may say that an account takes no more money.
  useAppReturn(repeatNews);

  const visitor = useVisitor();

  // The page's frame and the tab bar stand first, and answer while the sections are drawn.
  const isFramed = useDeferredValue(true, false);

  const shown = () => {
    if (loadStatu === 2 || failure === "section") return 2;
    if (loadStatu === 3) return 3;
    return waits ? 1 : 2;
  };
  return (
    <View style={styles.page}>
      <MemberRefresh on={refreshesMember} />
      <PageView
        {...header}
        showHeader={header !== undefined}
        bar={bar}
        content="normal"
        appBackgroundColor={isDark ? bg1 : undefined}
        pageLoadingState={shown()}
        subTips={failure === "reasons" ? formatIndexInitErrorTips(reasons) : undefined}
        reloadHandle={load}
      >
        {isFramed ? <Fragment key={visitor}>{children}</Fragment> : null}
      </PageView>
      {isFramed ? floating : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
