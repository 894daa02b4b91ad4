import { startSandbox } from './server';

/** The service alone, for an app that runs elsewhere. */
void startSandbox({ log: console.log }).then(({ url }) => console.log(`The insurer's service listens on ${url}`));
