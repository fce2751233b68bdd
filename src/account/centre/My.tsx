/*
 * Picks one of four layouts of the personal centre by the configured template name, and mounts it
 * anew whenever the value of useVisitor changes, so that no component state passes from one
 * visitor to the next.
 */
import { useVisitor } from "@/shell/member";
import { useConfig } from "@/store/config/read";
import { DeskCentre } from "./DeskCentre";
import { GreetingCentre } from "./GreetingCentre";
import { MenuCentre } from "./MenuCentre";
import { PictureCentre } from "./PictureCentre";
import { chosenTemplate } from "./templates";

/** The personal centre, as the operator has chosen it. */
export const My = () => <Centre key={useVisitor()} />;

function Centre() {
  const name = chosenTemplate(useConfig("app_config").template.my);
  // Templates that share a component use their name as its key too, so a switch between them
  // remounts it.
  switch (name) {
    case "sasani1":
    case "Pasane":
      return <GreetingCentre key={name} name={name} />;
    case "vesaqu":
    case "nisasi":
    case "posaga":
      return <DeskCentre key={name} name={name} />;
    case "nesama":
      return <PictureCentre />;
    case "lolofa":
      return <MenuCentre />;
  }
}
