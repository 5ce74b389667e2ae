import { openAddress, openOutside } from '@zq-bc/ports';
import { Linking, Platform } from 'react-native';
import { buildEnvironment } from './buildEnvironment';
import { systemAlert } from './systemAlert';

interface Coordinates {
  latitude: number;
  longitude: number;
}

const toText = ({ latitude, longitude }: Coordinates) => `${latitude},${longitude}`;

const schemes: Partial<Record<typeof Platform.OS, string>> = { android: 'geo:0,0?q=', ios: 'maps:0,0?q=' };

/** Shows a place in the phone's map app, or on a map site where there is none. */
export async function openMap(coordinates: Coordinates): Promise<void> {
  const place = toText(coordinates);
  const site = `${buildEnvironment.MAP_SITE_URL}/maps/search/?api=1&query=${place}`;
  const scheme = schemes[Platform.OS];
  if (!scheme) await openOutside(site);
  else await openOutside(`${scheme}${place}`).catch(() => openOutside(site));
}

interface MapApp {
  name: string;
  /** Only a phone that has the app can open it. */
  scheme: string;
  route(destination: string, start?: string): string;
}

const apple: MapApp = {
  name: 'Apple Maps',
  scheme: 'maps://',
  route: (destination, start) => `maps://?daddr=${destination}${start ? `&saddr=${start}` : ''}`,
};
/** Its site's addresses open the app where there is one. */
const google: MapApp = {
  name: 'Google Maps',
  scheme: Platform.OS === 'ios' ? 'comgooglemaps://' : 'google.navigation:q=0',
  route: (destination, start) =>
    `${buildEnvironment.MAP_SITE_URL}/maps/dir/?api=1&destination=${destination}${start ? `&origin=${start}` : ''}`,
};
const waze: MapApp = {
  name: 'Waze',
  scheme: 'waze://',
  route: destination => `waze://?ll=${destination}&navigate=yes`,
};

const apps = { ios: [apple, google, waze], android: [google, waze], web: [google] };

interface RouteRequest {
  /** Without it the route begins where the phone is. */
  start?: Coordinates;
  destination: Coordinates;
  title: string;
  message: string;
  cancelText: string;
}

/** Lets the customer choose one of the phone's map apps, which then shows the way. */
export async function openRoute(request: RouteRequest): Promise<void> {
  const { start, destination, title, message, cancelText } = request;
  const known = apps[Platform.OS as keyof typeof apps];
  const installed = await Promise.all(
    known.map(({ scheme }) => Linking.canOpenURL(scheme).catch(() => false)),
  );
  const choices = known.filter((_, index) => installed[index]);
  const open = ({ route }: MapApp) => openAddress(route(toText(destination), start && toText(start)));
  systemAlert(title, message, [
    // The site shows the way where there is no app.
    ...(choices.length > 0 ? choices : [google]).map(app => ({ text: app.name, onPress: () => open(app) })),
    { text: cancelText, style: 'cancel' },
  ]);
}
