export { ActivitiesHome } from "@/community/activities/centre/ActivitiesHome";
export { ActivitiesDetail } from "@/community/activities/detail/ActivitiesDetail";
export { Activities } from "@/community/activities/offers/Activities";
export { ImTab } from "@/community/chat/ImTab";
export { ForumList } from "@/community/forum/lists/ForumList";
export { ForumTopList } from "@/community/forum/lists/ForumTopList";
export { ForumDetails } from "@/community/forum/post/ForumDetails";
export { WebviewCs } from "@/community/service/WebviewCs";
