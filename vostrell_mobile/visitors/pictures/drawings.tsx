import type { ReactNode } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { VLColors } from '../../../vostrell_ui/theme/colors';

const { white, blue, blue25, blue50, blueDark, tealAccent, yellowAccent } = VLColors;

interface Drawing {
  size: number;
}

const Disc = ({ size, children }: Drawing & { children: ReactNode }) => (
  <Svg width={size} height={size} viewBox="0 0 48 48">
    <Circle cx={24} cy={24} r={24} fill={white} />
    {children}
  </Svg>
);

export const Agent = ({ size }: Drawing) => (
  <Disc size={size}>
    <Path fill={blue} d="M10 39.5 C10 31 16 27.5 24 27.5 S38 31 38 39.5 A20.8 20.8 0 0 1 10 39.5 Z" />
    <Path fill={white} d="M20 27.8 L24 34 L28 27.8 Z" />
    <Circle cx={24} cy={18.5} r={7.5} fill={blue50} />
    <Path stroke={blueDark} strokeWidth={2.2} fill="none" d="M15.5 19 A8.5 8.5 0 0 1 32.5 19 V21 Q32.5 25 27 25" />
    <Path stroke={blueDark} strokeWidth={4} strokeLinecap="round" d="M15.5 18.5 V20.5 M32.5 18.5 V20.5" />
  </Disc>
);

export const PolicyDocument = ({ size }: Drawing) => (
  <Disc size={size}>
    <Path fill={blue25} d="M14 11 Q14 9 16 9 H28 L34 15 V37 Q34 39 32 39 H16 Q14 39 14 37 Z" />
    <Path fill={blue50} d="M28 9 V15 H34 Z" />
    <Path stroke={blue} strokeWidth={2} strokeLinecap="round" d="M18.5 17 H24 M18.5 21.5 H29.5 M18.5 26 H29.5" />
    <Path
      stroke={blueDark}
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
      d="M19 32.5 L22 35.5 L29 29.5"
    />
  </Disc>
);

export const Auto = ({ size }: Drawing) => (
  <Disc size={size}>
    <Path
      fill={blue}
      d="M7 32 V26 Q7 23 10 23 H13 L17 16 Q17.6 15 19 15 H29 Q30.4 15 31 16 L35 23 H38 Q41 23 41 26 V32 Z"
    />
    <Path fill={blue25} d="M16.5 23 L19.5 17.5 H23 V23 Z M25 23 V17.5 H28.5 L31.5 23 Z" />
    <Path stroke={yellowAccent} strokeWidth={2.4} strokeLinecap="round" d="M39 26.5 V27.5" />
    <Circle cx={15.5} cy={32} r={4.5} fill={blueDark} />
    <Circle cx={32.5} cy={32} r={4.5} fill={blueDark} />
    <Circle cx={15.5} cy={32} r={1.7} fill={white} />
    <Circle cx={32.5} cy={32} r={1.7} fill={white} />
  </Disc>
);

export const House = ({ size }: Drawing) => (
  <Disc size={size}>
    <Path fill={blue50} d="M31 11 H34.5 V20 H31 Z" />
    <Path fill={blue25} d="M13 22 L24 12.5 L35 22 V37 H13 Z" />
    <Path fill={blue} d="M21 37 V30 Q21 28 24 28 T27 30 V37 Z" />
    <Circle cx={24} cy={21.5} r={2.4} fill={tealAccent} />
    <Path
      stroke={blueDark}
      strokeWidth={3.2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
      d="M9.5 23.5 L24 11 L38.5 23.5"
    />
  </Disc>
);

/** Its lower end lies beyond the picture. */
export const Phone = ({ size }: Drawing) => (
  <Svg width={size} height={size} viewBox="0 0 100 100">
    <Path stroke={white} strokeWidth={2.4} fill="none" d="M12 101 V18 Q12 7 23 7 H77 Q88 7 88 18 V101" />
    <Path stroke={white} strokeWidth={2.4} strokeLinecap="round" d="M43 15 H57" />
  </Svg>
);

/** Points to the right. */
export const Arrow = ({ size }: Drawing) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path
      stroke={white}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
      d="M8 3 L17 12 L8 21"
    />
  </Svg>
);
