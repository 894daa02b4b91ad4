import { Bloc } from '../../../base/bloc';

/** Whose business the signed-in home shows. */
type Context = 'personal' | 'commercial';

export class SwitchContext {
  constructor(readonly context: Context) {}
}

class ContextState {
  constructor(readonly context: Context) {}
}

export class ContextBloc extends Bloc<SwitchContext, ContextState> {
  get initialState() {
    return new ContextState('personal');
  }

  async *mapEventToState({ context }: SwitchContext) {
    yield new ContextState(context);
  }
}
