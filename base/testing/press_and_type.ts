import { act, fireEvent, screen } from '@testing-library/react-native';

type Role = Parameters<typeof screen.getByRole>[0];

/** Presses the element as a customer would, and waits for what follows at once. */
export const press = (name: string | RegExp, role: Role = 'button') =>
  act(async () => void fireEvent.press(screen.getByRole(role, { name })));

/** The same for typing over what stands in a field. */
export const type = (label: RegExp, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByLabelText(label), text));
