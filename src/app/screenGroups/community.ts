export { ImTab } from "@/community/chat/ImTab";
export { WebviewCs } from "@/community/service/WebviewCs";
