import { registerRootComponent } from 'expo';
import { Suspense, use } from 'react';
import { reportError } from '../platform/crash_reporting';
import { App } from './app';
import { NotConfigured } from './common/not_configured';
import { startUp } from './start_up';

/** What the phone hands over when it starts the app. */
interface Launch {
  launchArguments?: readonly unknown[];
}

let started: Promise<boolean> | undefined;
/** Once for each launch, however often the root is drawn. */
const start = ({ launchArguments }: Launch) =>
  (started ??= startUp(launchArguments).then(
    () => true,
    error => {
      reportError(error);
      return false;
    },
  ));

const Started = (launch: Launch) => (use(start(launch)) ? <App /> : <NotConfigured />);

registerRootComponent((launch: Launch) => (
  <Suspense fallback={null}>
    <Started {...launch} />
  </Suspense>
));
