import { type AccessibilityProps, Platform } from 'react-native';

/** An iPhone has no trait for these roles. */
const names = { combobox: 'pop-up button', menuitem: 'menu item', option: 'option', tab: 'tab' };

/** Props of an element with this role and value. An iPhone speaks the role behind the value, where a trait would stand. */
export function withRole(role: keyof typeof names, value?: string): AccessibilityProps {
  const text = Platform.OS === 'ios' ? [value, names[role]].filter(Boolean).join(', ') : value;
  return { role, ...(text !== undefined && { accessibilityValue: { text } }) };
}
