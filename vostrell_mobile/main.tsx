import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { reportError } from '../platform/outside_services/crash_reporting';
import { App } from './app';
import { NotConfigured } from './common/pages/not_configured';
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

function Root(launch: Launch) {
  const [hasStarted, setHasStarted] = useState<boolean>();
  useEffect(() => void start(launch).then(setHasStarted), [launch]);
  if (hasStarted === undefined) return null;
  return hasStarted ? <App /> : <NotConfigured />;
}

registerRootComponent(Root);
