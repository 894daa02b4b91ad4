import { useWindowDimensions } from 'react-native';

type DeviceScreenType = 'mobileSmall' | 'mobileMedium' | 'mobileLarge' | 'tabletSmall' | 'tabletLarge';

export function getDeviceType(width: number): DeviceScreenType {
  if (width > 720) return 'tabletLarge';
  if (width > 600) return 'tabletSmall';
  if (width > 400) return 'mobileLarge';
  if (width > 360) return 'mobileMedium';
  return 'mobileSmall';
}

interface Choice<T> {
  mobileSmall: T;
  /** Like `mobileSmall` when left out. */
  mobileMedium?: T;
  mobileLarge: T;
}

/** The value for this width of screen; tablets take the large one. */
export function useResponsive<T>({ mobileSmall, mobileMedium = mobileSmall, mobileLarge }: Choice<T>): T {
  const type = getDeviceType(useWindowDimensions().width);
  if (type === 'mobileSmall') return mobileSmall;
  return type === 'mobileMedium' ? mobileMedium : mobileLarge;
}
