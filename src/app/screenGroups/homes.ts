export { KesateHome } from "@/home/templates/KesateHome";
export { LosafaHome } from "@/home/templates/LosafaHome";
export { MisapaHome } from "@/home/templates/MisapaHome";
export { NesamaHome } from "@/home/templates/NesamaHome";
export { Gasatu2Home, NisasiHome, VesaquHome } from "@/home/templates/PanelHome";
export { PosagaHome } from "@/home/templates/PosagaHome";
export { TesavoHome } from "@/home/templates/TesavoHome";
export { TusamiHome } from "@/home/templates/TusamiHome";
export { VosareHome } from "@/home/templates/VosareHome";
