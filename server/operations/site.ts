import { type Operations, text } from "../call";
import { configurationRecords } from "../world/configuration";
import { systemParameters } from "../world/systemParameters";

export const siteOperations: Operations = {
  "pageconfig/list": ({ world, params }) => {
    const records = configurationRecords(world, text(params.configName));
    return Buffer.from(JSON.stringify(records)).toString("base64");
  },
  "pageconfig/listByKeys": ({ world, params, body }) => {
    const keys = Array.isArray(body) ? body.map(text) : [];
    return configurationRecords(world, text(params.configName)).filter(({ configKey }) =>
      keys.includes(configKey),
    );
  },
  "sysparam/list": ({ world }) => systemParameters(world),
};
