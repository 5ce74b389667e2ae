import { clock } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { LocalDataSource } from '~/app/core/storage';

const LAST_DATE = '@Lgpd:lastDate';
const PAUSE_IN_DAYS = 7;

const store = () => Container.get(LocalDataSource);

/** The customer has been asked for their consents now. */
export async function setLastTime(): Promise<void> {
  await store().set(LAST_DATE, clock.now().toISOString());
}

export const clear = (): Promise<void> => store().remove(LAST_DATE);

/** Whether it is a week and more since the customer was asked, counted from the beginning of that day. */
export async function shouldShowLgpd(): Promise<boolean> {
  const lastDate = await store().get<string>(LAST_DATE);
  if (!lastDate) return true;
  const end = new Date(lastDate);
  end.setHours(0, 0, 0, 0);
  end.setDate(end.getDate() + PAUSE_IN_DAYS);
  return clock.now() > end;
}
