import { WebPage } from "@/common/webpage/WebPage";
import { readK3Words } from "@/domain/plays/k3Words";
import { PageView } from "@/shell/PageView";
import type { GuideRoute, ScreenProps } from "@/shell/routes";
import { useTranslateText } from "@/store/config/read";
import { guidePage } from "./guidePage";
import { guides } from "./guides";

/** How the plays of a lottery type are won. The route says which type, and which kind of play. */
export function RuleGuide({ route }: ScreenProps<GuideRoute>) {
  const words = readK3Words(useTranslateText());
  const { title, sections } = guides[route.name];
  return (
    <PageView title={title} content="normal">
      <WebPage
        source={{ html: guidePage(sections(words)), baseUrl: "" }}
        // Rows of drawn numbers are no telephone numbers.
        dataDetectorTypes="none"
      />
    </PageView>
  );
}
