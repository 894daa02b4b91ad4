import { Image, StyleSheet } from 'react-native';
import { type MapTarget, type MapsApp, installedMapsApps } from '../../../platform/phone/maps_apps';
import { showActionSheet } from '../../../vostrell_ui/dialogs/action_sheet';
import { launchMap } from '../links';

/** Shows a place in the customer's maps app; one who has several chooses. Without coordinates the address is searched. */
export async function showInMaps({ title, latitude, longitude, address }: Partial<MapTarget> & { address: string }) {
  if (latitude === undefined || longitude === undefined) return launchMap(address);
  const apps = await installedMapsApps({ title, latitude, longitude }).catch(couldNotLaunch);
  if (apps.length === 0) couldNotLaunch('a maps app');
  if (apps.length === 1) return open(apps[0]);
  showActionSheet(
    apps.map(app => ({
      text: app.name,
      leading: <Image source={app.icon} style={styles.icon} />,
      onPressed(close) {
        close();
        void open(app);
      },
    })),
  );
}

const open = async (app: MapsApp) => void (await app.open().catch(couldNotLaunch));

function couldNotLaunch(cause: unknown): never {
  throw new Error(`Could not launch ${cause}`);
}

const styles = StyleSheet.create({ icon: { width: 30, height: 30, borderRadius: 6 } });
