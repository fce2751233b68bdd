import { OperatorText } from "./OperatorText";

/**
 * OperatorText does the work; this fixes the name and group.
 */
export const About = () => <OperatorText name="关于我们" group="诚信经营" />;
