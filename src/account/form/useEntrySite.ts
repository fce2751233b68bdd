/*
 * Joins the operator's configuration with a switch from the store, and turns the paths of logo and
 * picture into full addresses below the project's folder.
 */
import { isOn } from "@/common/logic/isOn";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";

/** What the operator shows on the login and register screens. */
export function useEntrySite() {
  const { cdn, project_name, app_logo = [], name = "" } = useConfig("site_config");
  const template = useConfig("app_config").template;
  const isOpenTry = useAppSelector((state) => isOn(state.App.serviceConfig.is_open_try));
  const project = `${cdn}/project/${project_name}/`;
  // The entry made for this screen wins over the first; an empty list leaves the logo undefined.
  const logo = (app_logo.find((entry) => entry.name === "login_logo") ?? app_logo[0])?.url;
  const picture = template?.loginBgImg;
  return {
    cdn,
    siteName: name,
    logo: logo && project + logo,
    picture: picture ? project + picture : undefined,
    isOpenTry,
    template,
  };
}
