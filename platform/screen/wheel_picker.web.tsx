/** Only iPhones have the wheel. */
export const WheelPicker = () => null;
