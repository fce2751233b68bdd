export { MisapaHome } from "@/home/templates/MisapaHome";
export { TesavoHome } from "@/home/templates/TesavoHome";
export { VosareHome } from "@/home/templates/VosareHome";
