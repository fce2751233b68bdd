import { type ReactNode, useEffect, useState } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { Apigupiaooverview } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import type { BetCore } from "../core/useBetCore";
import { IndexResults } from "./IndexResults";
import { IndexTrend } from "./IndexTrend";
import { Kline } from "./Kline";
import { LotteryHeaderGz } from "./LotteryHeaderGz";

interface ZhishuPanelProps {
  core: BetCore;
  /** The rest of the screen: the drop-down lies over it. */
  children: ReactNode;
}

const tabs = ["出仓走势", "出仓结果", "K线分析"] as const;
const klineTab = 2;
const overviewEvery = 15_000;

/** What a bet screen shows of an index lottery in place of its recent draws. */
export function ZhishuPanel({ core, children }: ZhishuPanelProps) {
  const { lottery, look, record, draws, isFocused } = core;
  const { lotteryCode } = lottery;
  const [isOpen, setOpen] = useState(false);
  const [shown, setShown] = useState(0);
  const close = () => setOpen(false);

  const { data: overview, reload } = usePage({
    question: lotteryCode,
    load: async (gupiaoCode) => dataOf(await Apigupiaooverview({ gupiaoCode })),
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one timer for as long as it is in view
  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(reload, overviewEvery);
    return () => clearInterval(timer);
  }, [isFocused]);

  const press = (tab: number) => {
    if (!record?.last) {
      RT.toast("暂无数据");
      return;
    }
    setOpen(!isOpen || tab !== shown);
    setShown(tab);
  };

  return (
    <View style={styles.fill}>
      {record ? (
        <LotteryHeaderGz
          record={record}
          look={look}
          draws={draws}
          isFocused={isFocused}
          toggle={() => setOpen(!isOpen)}
          close={close}
        />
      ) : (
        <ActivityIndicator size="large" color="#aaaaaa" style={styles.waiting} />
      )}
      <View style={styles.tabs}>
        {tabs.map((name, tab) => (
          <Pressable
            key={name}
            testID={`index-tab-${tab}`}
            accessible={false}
            style={styles.tab}
            onPress={() => press(tab)}
          >
            <Text style={styles.tabText}>{name}</Text>
            {isOpen && tab === shown && <View style={styles.mark} />}
          </Pressable>
        ))}
      </View>
      <View style={styles.fill}>
        {children}
        {isOpen && (
          <View style={styles.over} testID="index-box">
            <Pressable
              testID="close-index-box"
              accessible={false}
              style={styles.veil}
              onPress={close}
            />
            <View style={styles.box}>
              {shown === 0 && <IndexTrend record={record} draws={draws} overview={overview} />}
              {shown === 1 && <IndexResults draws={draws} />}
              {shown === klineTab && (
                <Kline lotteryCode={lotteryCode} newest={draws[0]?.lhcDrawingZodiac} />
              )}
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { height: Screen.height(140), backgroundColor: "#fff" },
  tabs: {
    flexDirection: "row",
    height: Screen.height(88),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
    backgroundColor: "#fff",
  },
  tab: { flex: 1, alignItems: "center", justifyContent: "center" },
  tabText: { color: "#333", fontSize: Screen.size(28) },
  mark: {
    position: "absolute",
    bottom: 0,
    width: "50%",
    height: Screen.width(4),
    backgroundColor: "#dc3b40",
  },
  over: { ...StyleSheet.absoluteFill, zIndex: 10 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.2)" },
  box: { maxHeight: Screen.height(800), backgroundColor: "#fff" },
});
