const DAY = 24 * 60;
const twoDigits = (part: number) => String(part).padStart(2, '0');

/** The times of so many doses a day, evenly spread from the first one on: "08:00", "16:00" and "00:00" */
export function spreadTimes(first: string, count: number): string[] {
  const [hour = 0, minute = 0] = first.split(':').map(Number);
  return Array.from({ length: count }, (_, place) => {
    const time = Math.round(hour * 60 + minute + (place * DAY) / count) % DAY;
    return `${twoDigits(Math.floor(time / 60))}:${twoDigits(time % 60)}`;
  });
}
