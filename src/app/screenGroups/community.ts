export { ImTab } from "@/community/chat/ImTab";
export { ForumList } from "@/community/forum/lists/ForumList";
export { ForumTopList } from "@/community/forum/lists/ForumTopList";
export { WebviewCs } from "@/community/service/WebviewCs";
