export const secondsToMinutesAndSeconds = (seconds: number): [minutes: number, seconds: number] => [
  Math.floor(seconds / 60),
  seconds % 60,
];

const count = (amount: number, unit: string) => `${amount} ${unit}${amount === 1 ? '' : 's'}`;

/** [5, 3] is "5 minutos e 3 segundos". */
export const formatTimeWithUnit = ([minutes, seconds]: [number, number]): string =>
  [minutes > 0 && count(minutes, 'minuto'), (seconds > 0 || minutes === 0) && count(seconds, 'segundo')]
    .filter(Boolean)
    .join(' e ');
