import { StyleSheet } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { useConfig } from "@/store/config/read";
import { type Theme, ThemeScope, useTheme } from "@/store/config/theme";
import { HomeFrame } from "../frame/HomeFrame";
import { memberLevelsLoad } from "../frame/homeLoads";
import { gasatu2, nisasi, type PanelHomeLook, vesaqu } from "../looks/panelHomes";
import { FloatingEntries } from "../sections/floating/FloatingEntries";
import { ForumDrawHeader } from "../sections/forum/ForumDrawHeader";
import { HomeGames } from "../sections/HomeGames";
import { SlotJackpot } from "../sections/jackpot/SlotJackpot";
import { MemberPanel } from "../sections/MemberPanel";
import { PanelBar } from "../sections/PanelBar";
import { WinnersPodium } from "../sections/WinnersPodium";

const usualHeader = { left: null, center: <SiteLogo /> };

/** The member's panel over the games, with the jackpot and the day's winners below. */
function PanelHome({ look }: { look: PanelHomeLook }) {
  const { isInheritHomeTopBar } = useConfig("app_config");
  const hasUsual = !look.keepsBar && same(isInheritHomeTopBar, 1);
  const hasOwn = look.keepsBar || same(isInheritHomeTopBar, 0);
  const home = (
    <HomeFrame
      waits
      header={hasUsual ? usualHeader : undefined}
      bar={hasOwn ? <PanelBar height={look.barHeight} /> : null}
      furtherLoads={[memberLevelsLoad]}
      floating={<FloatingEntries />}
    >
      <HomeGames
        look={look.games}
        headerComp={
          <>
            <MemberPanel look={look.panel} />
            {look.hasDraws ? <ForumDrawHeader style={styles.draws} /> : null}
          </>
        }
        bottomComp={
          <>
            <SlotJackpot look={look.jackpot} />
            <WinnersPodium look={look.podium} />
            <VerticalSpacer size={Screen.width(24)} />
          </>
        }
      />
    </HomeFrame>
  );
  return look.skin ? <ThemeScope value={look.skin}>{home}</ThemeScope> : home;
}

const styles = StyleSheet.create({ draws: { marginVertical: Screen.width(24) } });

const home = (look: (theme: Theme) => PanelHomeLook) => () => {
  const theme = useTheme();
  return <PanelHome look={look(theme)} />;
};

export const VesaquHome = home(vesaqu);
export const NisasiHome = home(nisasi);
export const Gasatu2Home = home(gasatu2);
