/*
 * Hands an uploaded file to Uploads under its member, and refuses a param that is no File.
 */
import { type Operations, Refusal } from "../call";
import { Uploads } from "../world/uploads";

export const uploadOperations: Operations = {
  "oss/upload": ({ world, member, params }) => {
    if (!(params.file instanceof File)) throw new Refusal(50100, "请选择图片");
    return world.part(Uploads).keep(member, params.file);
  },
};
