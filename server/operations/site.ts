/*
 * Serves content that doesn't depend on the member: page configuration, system parameters,
 * banners, notices and winners. The handlers only read, either from fixed lists or from the world,
 * and paged lists go through page.
 */
import { type Operations, page, text } from "../call";
import { configurationRecords } from "../world/configuration";
import { banners, notices, websiteInformation, winners } from "../world/siteContent";
import { systemParameters } from "../world/systemParameters";

export const siteOperations: Operations = {
  "pageconfig/list": ({ world, params }) => {
    const records = configurationRecords(world, text(params.configName));
    // This answer is base64 of the JSON text, while listByKeys returns the records themselves, so
    // a reader of one can't read the other.
    return Buffer.from(JSON.stringify(records)).toString("base64");
  },
  "pageconfig/listByKeys": ({ world, params, body }) => {
    // A body that is no array asks for no keys and gets an empty list.
    const keys = Array.isArray(body) ? body.map(text) : [];
    return configurationRecords(world, text(params.configName)).filter(({ configKey }) =>
      keys.includes(configKey),
    );
  },
  "sysparam/list": ({ world, origin }) => ({
    web_domain_host: origin,
    ...systemParameters(world),
  }),

  "loopimg/list": ({ origin }) =>
    banners.map(({ picture, jumpUrl }) => ({ imgUrl: `${origin}/banner/${picture}`, jumpUrl })),
  "notice/getByPage": ({ params }) => page(notices, params),
  "notice/getByScroll": () => notices,
  "notice/getByPop": ({ world }) => world.popupNotices,
  "adminloopreward/getByPage": ({ params }) => page(winners, params),
  "websiteinfo/list": () => websiteInformation,
};
