import {
  CommonActions,
  NavigationContainer,
  StackActions,
  createNavigationContainerRef,
  useRoute,
} from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ComponentType, type ReactElement, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { leaveApp, onSystemBack } from '../platform/phone/system_back';
import { useKeptFocus } from '../platform/screen/layers';
import { backOnOverlay, closeOverlays } from './overlay';
import { usePageIsOpen, useWithoutSwipeBack } from './place_in_stack';
import type { Argument, RouteName, Routes } from './routes';

/** A page on the one stack of the app. What it needs travels by reference and never reaches an address bar. */
export interface Page<Result = unknown> {
  /** The inner route name, which flows go back to. */
  name: string;
  screen: string;
  build(): ReactElement;
  /** Never set: it tells `push` what the page hands back. */
  result?: Result;
}

export type Router = (feature: string, argument: Argument) => Page;
let router: Router;
/** Start-up hands over the joined route tables, so that a feature opens another's page without importing it. */
export const routeWith = (joined: Router) => (router = joined);
export const page = <Name extends RouteName>(feature: Routes[NoInfer<Name>]['feature'], argument: Argument<Name>) =>
  router(feature, argument) as Page<Routes[Name]['result']>;

let prepareLeaving: (() => Promise<void>) | undefined;
/** The root hands over what has to be done before Back leaves the app. */
export const beforeLeavingApp = (prepare: () => Promise<void>) => (prepareLeaving = prepare);

type Guard = () => boolean | undefined | Promise<boolean | undefined>;
interface Entry extends Page {
  done?(result?: unknown): void;
  guard?: Guard;
  step?: string;
}
type Params = { page: { id: number } };

const container = createNavigationContainerRef<Params>();
const Stack = createNativeStackNavigator<Params>();
const entries = new Map<number, Entry>();
let lastId = 0;
const keep = (page: Page, done?: Entry['done']) => {
  entries.set(++lastId, { ...page, done });
  return { id: lastId };
};
const stack = () =>
  (container.current?.getRootState()?.routes ?? []).map(route => entries.get((route.params as Params['page']).id)!);

export const navigator = {
  /**
   * Resolves with the result that the page is popped with, or undefined, however the page goes; never when the page
   * that opened it has gone too, as after sign-out.
   */
  push: <T,>(page: Page<T>) =>
    new Promise<T | undefined>(resolve => {
      const opener = stack().at(-1);
      const done = (result: unknown) => {
        if (opener && stack().includes(opener)) resolve(result as T);
      };
      container.dispatch(StackActions.push('page', keep(page, done)));
    }),
  /** The page on top. */
  get top(): Page | undefined {
    return stack().at(-1);
  },
  /** Names what the customer sees: the page on top and, where it has some, its step. */
  get shown(): string {
    const top = stack().at(-1);
    return [top?.name, top?.step].join();
  },
  replace: (page: Page) => container.dispatch(StackActions.replace('page', keep(page))),
  pop(result?: unknown) {
    if (stack().length < 2) return;
    stack().at(-1)?.done?.(result);
    container.dispatch(StackActions.pop());
  },
  /** What the phone's or the browser's Back does: what stands above the pages goes first, then the page may refuse. */
  async back() {
    if (backOnOverlay()) return;
    const top = stack().at(-1);
    if (top?.guard && !(await top.guard())) return;
    if (stack().at(-1) !== top) return;
    if (stack().length > 1) return navigator.pop();
    await prepareLeaving?.();
    leaveApp();
  },
  /** Pops until the page of this name is on top; when there is none, `page` opens alone. */
  backTo(page: Page, routeName = page.name) {
    const pages = stack();
    const index = pages.findLastIndex(({ name }) => name === routeName);
    if (index < 0) return navigator.restart(page);
    const above = pages.length - 1 - index;
    if (above > 0) container.dispatch(StackActions.pop(above));
  },
  /** Opens the page and removes all others, and whatever stands above them. */
  restart(page: Page) {
    closeOverlays();
    container.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'page', params: keep(page) }] }));
  },
};

/** Asked before Back leaves the page; on the first page, before Back leaves the app. */
export function useBackGuard(guard: Guard) {
  const { id } = useRoute().params as Params['page'];
  const mayLeave = useEffectEvent(() => guard());
  useEffect(() => {
    const entry = entries.get(id)!;
    entry.guard = () => mayLeave();
    return () => void (entry.guard = undefined);
  }, [id]);
  useWithoutSwipeBack(); // it cannot wait for an answer
}

/** For a page that shows several steps in turn, so that a second tap does not reach the next one. */
export function useShownStep(step: string) {
  const { id } = useRoute().params as Params['page'];
  useEffect(() => {
    entries.get(id)!.step = step;
  }, [id, step]);
}

function PageView({ route }: NativeStackScreenProps<Params, 'page'>) {
  const [entry] = useState(() => entries.get(route.params.id)!);
  useKeptFocus(usePageIsOpen());
  return <PageContent build={entry.build} />;
}
/** An element of its own, so that the frame around it catches what fails while the page is built. */
const PageContent = ({ build }: { build(): ReactElement }) => build();

type RouteObserver = (page: Page) => void;
let lastShown: Page | undefined;

interface AppNavigatorProps {
  first: Page;
  /** Stands around every page. */
  frame: ComponentType<{ children: ReactNode }>;
  /** Each hears of the page that came to the top, by whatever way. */
  observers: readonly RouteObserver[];
}

export function AppNavigator({ first, frame: Frame, observers }: AppNavigatorProps) {
  useEffect(() => onSystemBack(navigator.back), []);
  const [start] = useState(() => keep(first));
  const onChange = () => {
    const open = stack();
    for (const [id, entry] of entries) {
      if (open.includes(entry)) continue;
      entries.delete(id);
      entry.done?.();
    }
    const top = open.at(-1)!;
    if (top === lastShown) return;
    lastShown = top;
    observers.forEach(observe => observe(top));
  };
  return (
    <NavigationContainer ref={container} onReady={onChange} onStateChange={onChange} documentTitle={{ enabled: false }}>
      <Stack.Navigator
        // Newer iPhones go back at a swipe from anywhere, also at one that drags a payment.
        screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
        screenLayout={({ children }) => <Frame>{children}</Frame>}
      >
        <Stack.Screen name="page" initialParams={start} component={PageView} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
