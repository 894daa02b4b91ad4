import { NavigationContext } from '@react-navigation/native';
import { dequal } from 'dequal';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
} from 'react';
import type { Bloc } from './bloc';

type BlocClass<T> = abstract new (...args: any[]) => T;
type AnyBloc = Bloc<any, any>;
/** With a maker the holder lives and ends here; a holder itself is one that another page handed on. */
export type Provided = readonly (readonly [BlocClass<AnyBloc>, (() => AnyBloc) | AnyBloc])[];

/** The holders of the app or of one page; each is made when it is first looked up. */
class Holders {
  private readonly made = new Map<BlocClass<AnyBloc>, AnyBloc>();
  private readonly provided = new Map<BlocClass<AnyBloc>, (() => AnyBloc) | AnyBloc>();
  constructor(private readonly outer?: Holders) {}

  provide(provided: Provided): this {
    for (const [type, holder] of provided) this.provided.set(type, holder);
    return this;
  }

  find<T extends AnyBloc>(type: BlocClass<T>): T {
    const provided = this.provided.get(type);
    if (!provided) {
      if (this.outer) return this.outer.find(type);
      throw new Error(`No ${type.name} is provided here`);
    }
    if (typeof provided !== 'function') return provided as T;
    if (!this.made.has(type)) this.made.set(type, provided());
    return this.made.get(type) as T;
  }

  /** Resets every holder made so far. One that outlives the session overrides its `logout`. */
  logout = () => this.made.forEach(bloc => bloc.logout());
  close = () => this.made.forEach(bloc => bloc.close());
}

/** The app's own holders. Start-up provides them; code outside the pages finds them here. */
export const appHolders = new Holders();
const HoldersContext = createContext(appHolders);

/** The holders of one page; those made here are closed with it. */
export function BlocProvider({ holders, children }: { holders: Provided; children: ReactNode }) {
  const outer = useContext(HoldersContext);
  const [scope] = useState(() => new Holders(outer).provide(holders));
  useEffect(() => scope.close, [scope]);
  return <HoldersContext value={scope}>{children}</HoldersContext>;
}

/** For the pages of a wizard, which share a holder: the first page makes it, and each page hands it to the next. */
export const sharing = <T extends AnyBloc>(type: BlocClass<T>) =>
  function provide(holder: T | (() => T), page: ReactNode) {
    return <BlocProvider holders={[[type, holder]]}>{page}</BlocProvider>;
  };

export const useBloc = <T extends AnyBloc>(type: BlocClass<T>): T => useContext(HoldersContext).find(type);

type StateOf<T> = T extends Bloc<any, infer State> ? State : never;

/** The holder's state, or what `select` takes from it; the element draws again only when that changes. */
export function useBlocState<T extends AnyBloc, Selected = StateOf<T>>(
  bloc: T,
  select: (state: StateOf<T>) => Selected = state => state as unknown as Selected,
): Selected {
  const [keep] = useState(() => keepEqual<Selected>());
  return useSyncExternalStore(
    changed => {
      const subscription = bloc.changes.subscribe(changed);
      return () => subscription.unsubscribe();
    },
    () => keep(select(bloc.state)),
  );
}

/** Gives the earlier value back as long as the new one equals it. */
function keepEqual<T>() {
  let kept: T;
  return (value: T) => (kept = dequal(kept, value) ? kept : value);
}

/**
 * Reacts to every state emitted after the page opened, never to the one it found.
 * A page covered by another stays silent unless `covered` says otherwise; a dialog always hears.
 */
export function useBlocListener<T extends AnyBloc>(
  bloc: T,
  react: (state: StateOf<T>) => void,
  { covered = false } = {},
) {
  const page = useContext(NavigationContext);
  const onState = useEffectEvent((state: StateOf<T>) => {
    if (covered || !page || page.isFocused()) react(state);
  });
  useEffect(() => {
    const subscription = bloc.changes.subscribe(onState);
    return () => subscription.unsubscribe();
  }, [bloc]);
}
