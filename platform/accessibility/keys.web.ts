/*
 * Looks each pressed key up in the table; keys without an entry keep their usual effect.
 */
import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';

export const onKeys = (actions: Readonly<Record<string, () => void>>) =>
  ({
    onKeyDown(event: KeyboardEvent) {
      const act = actions[event.key];
      if (!act) return;
      event.preventDefault();
      act();
    },
  }) as ViewProps;
