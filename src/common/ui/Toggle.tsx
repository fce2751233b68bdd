import { Switch } from "react-native";

interface ToggleProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** Of its track while it is on. */
  color: string;
  testID?: string;
}

/** An on/off switch. */
export const Toggle = ({ color, ...rest }: ToggleProps) => (
  <Switch
    {...rest}
    trackColor={{ true: color, false: "#ddd" }}
    thumbColor="#fff"
    // The browser has a colour of its own for the thumb while it is on.
    {...({ activeThumbColor: "#fff" } as object)}
  />
);
