/*
 * Ties each guide route to a title and to the function that builds the guide's sections. Looking
 * up a route builds nothing: the text comes into being when `sections` is called with the
 * operator's words. The K3 builders read those words, while the other builders take no such
 * parameter. A builder that needs a game or a kind of play is wrapped in an arrow function that
 * fixes them.
 */
import type { DxdsWords } from "@/domain/draws/dxds";
import type { GuideRoute } from "@/shell/routes";
import type { GuideSection } from "./guide";
import { k3CreditGuide, k3Guide } from "./pages/k3";
import { markSixGuide } from "./pages/markSix";
import { pcddCreditGuide, pcddGuide } from "./pages/pcdd";
import { pk10CreditGuide, pk10Guide } from "./pages/pk10";
import { sscCreditGuide, sscGuide } from "./pages/ssc";
import { pl3Guide, threeDGuide, threeDigitCreditGuide } from "./pages/threeDigits";
import { dltGuide, ssqGuide, twoZoneCreditGuide } from "./pages/twoZones";
import { x11x5CreditGuide, x11x5Guide } from "./pages/x11x5";
import { zhishuCreditGuide, zhishuGuide } from "./pages/zhishu";

/**
 * A builder without parameters still fits `sections`, since TypeScript lets a function leave out
 * parameters it doesn't use; that is why `sscGuide` can stand in the table as it is.
 */
interface Guide {
  title: string;
  /** `words` are the operator's own for big, small, odd and even of K3. */
  sections: (words: DxdsWords) => GuideSection[];
}

/**
 * Stores the function without calling it, so a later call with other words gives a guide in those
 * words.
 */
const guide = (title: string, sections: Guide["sections"]): Guide => ({ title, sections });

/** The rule guides by route: for each lottery type one of official and one of credit play. */
export const guides: Record<GuideRoute, Guide> = {
  PlaywaySSC: guide("时时彩玩法", sscGuide),
  PlaywayCreditSSC: guide("时时彩信用玩法", sscCreditGuide),
  PlaywayK3: guide("快三玩法", k3Guide),
  PlaywayCreditK3: guide("快3信用玩法", k3CreditGuide),
  PlaywayZHISHU: guide("指数官方玩法说明", zhishuGuide),
  PlaywayCreditZHISHU: guide("指数信用玩法说明", zhishuCreditGuide),
  PlaywayLHC: guide("六合彩玩法", () => markSixGuide("LHC", "official")),
  PlaywayCreditLHC: guide("六合彩信用玩法", () => markSixGuide("LHC", "credit")),
  PlaywayLSC: guide("六十彩玩法", () => markSixGuide("LSC", "official")),
  PlaywayCreditLSC: guide("六十彩信用玩法", () => markSixGuide("LSC", "credit")),
  PlaywayPL3: guide("排列三玩法说明", pl3Guide),
  PlaywayCreditPL3: guide("排列三信用玩法", threeDigitCreditGuide),
  Playway3D: guide("3D玩法说明", threeDGuide),
  PlaywayCredit3D: guide("3D信用玩法", threeDigitCreditGuide),
  PlaywayPCDD: guide("PC蛋蛋玩法", pcddGuide),
  PlaywayCreditPCDD: guide("PCDD信用玩法", pcddCreditGuide),
  Playway11X5: guide("11选5玩法", x11x5Guide),
  PlaywayCredit11X5: guide("11选5信用玩法", x11x5CreditGuide),
  PlaywayPK10: guide("PK10玩法", pk10Guide),
  PlaywayCreditPK10: guide("PK10信用玩法", pk10CreditGuide),
  PlaywaySSQ: guide("双色球玩法", ssqGuide),
  PlaywayCreditSSQ: guide("双色球玩法", () => twoZoneCreditGuide("SSQ")),
  PlaywayDLT: guide("大乐透官方玩法", dltGuide),
  PlaywayCreditDLT: guide("大乐透信用玩法", () => twoZoneCreditGuide("DLT")),
};
