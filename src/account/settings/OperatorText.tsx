import { StyleSheet } from "react-native";
import { dataOf } from "@/common/logic/reply";
import { EmptyText } from "@/common/ui/EmptyText";
import { usePage } from "@/common/ui/usePage";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdWeb } from "@/common/webpage/pageBuilders";
import { ApigetWebsiteinfo } from "@/net/catalogue";
import { PageView } from "@/shell/PageView";
import { useAppSelector } from "@/store";

interface OperatorTextProps {
  /** Which text, and the title of its page. */
  name: string;
  /** Where the operator keeps it. */
  group: string;
  /** Members were led here by this name: a group without it counts as a failure. */
  isPromised?: boolean;
}

const load = async ({ name, group, isPromised }: OperatorTextProps) => {
  const entries = dataOf(await ApigetWebsiteinfo())?.[group];
  const entry = entries?.find(({ menuName }) => menuName === name);
  if (isPromised && entries && !entry) throw new Error(`${group} lacks ${name}`);
  return entry?.content;
};

/** A page that the operator has written: about the site, or help with money. */
export function OperatorText(wanted: OperatorTextProps) {
  const { data: text, pageState, retry } = usePage({ question: wanted, load });
  const ip = useAppSelector((state) => state.App.ip);
  return (
    <PageView
      title={wanted.name}
      content="normal"
      appBackgroundColor="#fff"
      pageLoadingState={pageState}
      reloadHandle={retry}
      tips="加载失败"
      subTips={ip}
    >
      {text ? (
        <AutoHeightWebView source={{ html: createdWeb(text) }} enableH5Route style={styles.page} />
      ) : (
        <EmptyText />
      )}
    </PageView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
