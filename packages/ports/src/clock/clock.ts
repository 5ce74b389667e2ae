import { todayText } from '@zq-bc/design-system';

const parts = { year: 'numeric', month: '2-digit', day: '2-digit' } as const;

/** What the phone's clock shows. A day is a text, "2024-05-10", so that no time zone can move it. */
export const clock = {
  // biome-ignore lint/plugin: this is the one
  now: (): Date => new Date(),
  today: todayText,
  /** Where our customers live, wherever the phone thinks that it is. */
  todayInBrazil(): string {
    const format = new Intl.DateTimeFormat('en-US', { timeZone: 'America/Sao_Paulo', ...parts });
    const [month = '', day = '', year = ''] = format.format(clock.now()).split('/');
    return `${year}-${month}-${day}`;
  },
};
