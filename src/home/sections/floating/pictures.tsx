import Svg, { Circle, Path, Rect } from "react-native-svg";

/** A red envelope with its seal. */
export const RedBagPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 64 64">
    <Rect x={11} y={5} width={42} height={54} rx={7} fill="#e23b3b" />
    <Path d="M11 12a7 7 0 0 1 7-7h28a7 7 0 0 1 7 7v11c-11 10-31 10-42 0z" fill="#f25a4e" />
    <Circle cx={32} cy={30} r={9} fill="#ffd36b" />
    <Path
      d="M28.5 26.5 32 30.5l3.500-4M32 30.500V35M28.700 31h6.600M28.700 33.300h6.600"
      stroke="#c9562b"
      strokeWidth={1.5}
      strokeLinecap="round"
      fill="none"
    />
  </Svg>
);

/** A calendar leaf with a tick. */
export const CheckInPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 64 64">
    <Rect x={8} y={12} width={48} height={44} rx={8} fill="#fff" stroke="#f0a23c" strokeWidth={3} />
    <Path d="M8 20a8 8 0 0 1 8-8h32a8 8 0 0 1 8 8v6H8z" fill="#f0a23c" />
    <Path d="M21 7v10M43 7v10" stroke="#c97a1c" strokeWidth={4} strokeLinecap="round" />
    <Path
      d="m22 41 7 7 14-14"
      stroke="#e2553b"
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);
