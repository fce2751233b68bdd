import { either, list, record, table, text } from "@/common/logic/shape";
import { settings } from "@/platform/settings";

export const site = record({
  cdn: text.or(settings.contentHost),
  /** Hosts of uploaded pictures by kind of storage, or those of the first kind. */
  upload_cdn: either(table(record({ domains: text.or(""), paramType: text.or("query") })), text).or(
    {
      qiniu: { domains: settings.qiniuHosts, paramType: "query" },
      minio: { domains: settings.minioHosts, paramType: "path" },
    },
  ),
  project_name: text,
  name: text,
  app_logo: list(record({ name: text, url: text })),
});
