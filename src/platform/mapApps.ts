import { Linking, Platform } from 'react-native';
import { buildEnvironment } from './buildEnvironment';

interface Coordinates {
  latitude: number | string;
  longitude: number | string;
}

const schemes: Partial<Record<typeof Platform.OS, string>> = { android: 'geo:0,0?q=', ios: 'maps:0,0?q=' };

/** Shows a place in the phone's map app, or on a map site where there is none. */
export async function openMap({ latitude, longitude }: Coordinates): Promise<void> {
  const place = `${latitude},${longitude}`;
  const site = `${buildEnvironment.MAP_SITE_URL}/maps/search/?api=1&query=${place}`;
  const scheme = schemes[Platform.OS];
  if (!scheme) await Linking.openURL(site);
  else await Linking.openURL(`${scheme}${place}`).catch(() => Linking.openURL(site));
}
