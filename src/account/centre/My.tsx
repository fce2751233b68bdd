import { useConfig } from "@/store/config/read";
import { GreetingCentre } from "./GreetingCentre";
import { chosenTemplate } from "./templates";

/** The personal centre, as the operator has chosen it. */
export function My() {
  const name = chosenTemplate(useConfig("app_config").template.my);
  switch (name) {
    default:
      return <GreetingCentre name={name as "sasani1"} />;
  }
}
