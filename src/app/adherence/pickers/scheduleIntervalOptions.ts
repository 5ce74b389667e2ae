const option = (hours: number, unit = 'horas') => ({
  label: `${24 / hours}x ao dia (${hours} em ${hours} ${unit})`,
  value: String(hours),
  intervalHours: hours,
  /** Doses a day */
  qtyInput: 24 / hours,
});

/** How far apart doses can be: whatever divides the day. */
export const ScheduleIntervalOptions = [
  option(24),
  option(12),
  option(8),
  option(6),
  option(4),
  option(3),
  option(2, 'hora'),
  option(1, 'hora'),
];
