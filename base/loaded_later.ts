import { type ComponentType, lazy } from 'react';

/** A page that is loaded when it is first opened, for what is large and seldom needed. */
export const loadedLater = <Props>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() }));
