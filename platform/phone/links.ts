import { Linking, Platform } from 'react-native';
import { settings } from '../../vostrell_mobile/settings';

/** What other apps open: calls, e-mails, web pages and places. */
export const links = {
  canOpen: (link: string): Promise<boolean> => Linking.canOpenURL(link),
  open: async (link: string): Promise<void> => void (await Linking.openURL(link)),

  /** The place, an address or "latitude,longitude", in the maps that the customer has. */
  async toPlace(place: string): Promise<string> {
    const search = encodeURIComponent(place);
    if (Platform.OS !== 'ios') return `${settings.web.mapSearch}?api=1&query=${search}`;
    const googleMaps = `comgooglemaps://?q=${search}`;
    return (await Linking.canOpenURL(googleMaps)) ? googleMaps : `maps://?q=${search}`;
  },
};
