import type { Templates } from "@/store/config/types";
import { type LoadScreen, lazyScreen } from "../lazyScreen";

const DefaultHome = lazyScreen(() => import("@/home/templates/DefaultHome"), "DefaultHome");

/**
 * All other homes are loaded together: what several of them share would be loaded at every start if
 * each came alone.
 */
const others = () => import("../screenGroups/homes");
const MisapaHome = lazyScreen(others, "MisapaHome");

/** Home screens by the operator's template id, letter case included. */
export const homes: Record<string, LoadScreen> = {
  sasani1: DefaultHome,
  Misapa01: MisapaHome,
  Rosadu: lazyScreen(others, "RosaduHome"),
  Tusami01: lazyScreen(others, "TusamiHome"),
  balove: lazyScreen(others, "BaloveHome"),
  gasatu2: lazyScreen(others, "Gasatu2Home"),
  Pasane: lazyScreen(others, "PasaneHome"),
  basave3: lazyScreen(others, "Basave3Home"),
  dusaly2: lazyScreen(others, "Dusaly2Home"),
  kesate: lazyScreen(others, "KesateHome"),
  losafa: lazyScreen(others, "LosafaHome"),
  nesama: lazyScreen(others, "NesamaHome"),
  nisasi: lazyScreen(others, "NisasiHome"),
  posaga: lazyScreen(others, "PosagaHome"),
  resazi: lazyScreen(others, "ResaziHome"),
  rolodu: lazyScreen(others, "RoloduHome"),
  sisake75: lazyScreen(others, "SisakeHome"),
  tesavo: lazyScreen(others, "TesavoHome"),
  vesaqu: lazyScreen(others, "VesaquHome"),
  vosare: lazyScreen(others, "VosareHome"),
};

/** An id that nobody knows still gives a home. */
export const homeTemplate = (template: Templates | undefined): LoadScreen =>
  homes[template?.indexApp || template?.index || "sasani1"] ?? MisapaHome;
