import { resetDXDSText } from "@/domain/draws/dxds";
import { k3Words } from "../k3Words";

export interface PlayOfType {
  lotteryTypeCode: string;
  playwayCode: string;
}

/** The plays on big, small, odd and even of K3: the official one and that with fixed odds. */
const renamedPlays = ["DXDS", "DXDS2"];

/** The words of a bet as the server knows them: operators may rename those of these two plays. */
export const serverText = ({ lotteryTypeCode, playwayCode }: PlayOfType, text: string): string =>
  lotteryTypeCode === "K3" && renamedPlays.includes(playwayCode)
    ? resetDXDSText(text, k3Words())
    : text;
