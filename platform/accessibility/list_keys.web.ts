import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';

/** The arrow keys, Home, End and first letters lead from option to option. */
export const listKeys = {
  // Text fields keep the keys that they get from the elements around them, so the list looks first.
  onKeyDownCapture(event: KeyboardEvent) {
    const options = Array.from(event.currentTarget.querySelectorAll<HTMLElement>('[role=option]'));
    const current = options.indexOf(document.activeElement as HTMLElement);
    const next = nextOption(event.key, current, options);
    if (!next) return;
    event.preventDefault();
    next.focus();
  },
} as ViewProps;

export const optionList = { role: 'listbox' } as unknown as ViewProps;

function nextOption(key: string, current: number, options: HTMLElement[]): HTMLElement | undefined {
  if (key === 'ArrowDown') return options[current + 1];
  if (current < 0) return undefined; // the keys belong to the text that is being typed
  if (key === 'ArrowUp') return options[current - 1];
  if (key === 'Home') return options[0];
  if (key === 'End') return options.at(-1);
  if (key.length > 1 || key === ' ') return undefined;
  const following = [...options.slice(current + 1), ...options.slice(0, current + 1)];
  return following.find(option => option.textContent.trim().toLowerCase().startsWith(key.toLowerCase()));
}
