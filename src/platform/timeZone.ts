import { AppState } from 'react-native';

/** An iPhone's customer may come by a notification's button: who wants to be reminded again must not lose that. */
const TIME_FOR_A_PRESS = 2_000;

/** The first screen comes first. */
const TIME_FOR_THE_START = 3_000;

/** The hour that the phone itself shows. */
function askHour(now: Date): number {
  const text = new Intl.DateTimeFormat('en-US', { hour: 'numeric', hour12: true }).format(now);
  const [, hour, half] = /(\d+)\s*([AP])M/i.exec(text) ?? [];
  return (Number(hour) % 12) + (half?.toUpperCase() === 'P' ? 12 : 0);
}

function knowsTheHour(): boolean {
  const now = new Date();
  return now.getHours() === askHour(now);
}

/**
 * Phones' script engines go on with the time zone that they began with: after a flight all hours would be wrong, and doses
 * ring early or late. So the app starts anew when the customer comes back to it in another zone.
 */
export function restartInNewTimeZone(): void {
  // Some phones may tell the hour in a form that can't be read.
  let knewTheHour = false;
  const check = () => {
    knewTheHour ||= knowsTheHour();
  };
  // The zone may change before the app is left for the first time: it was opened on landing.
  setTimeout(check, TIME_FOR_THE_START);
  let timer: ReturnType<typeof setTimeout>;
  const restart = () =>
    void import('expo').then(({ reloadAppAsync }) => reloadAppAsync('The time zone has changed'));
  AppState.addEventListener('change', state => {
    if (state === 'background') check();
    if (state !== 'active' || !knewTheHour || knowsTheHour()) return;
    clearTimeout(timer);
    timer = setTimeout(restart, TIME_FOR_A_PRESS);
  });
}
