import { clock } from '@zq-bc/ports';
import { Container } from '../container';
import { EnvironmentService } from '../environment';
import { LocalDataSource } from '../storage';

const LAST_DATE = '@VucCode:lastDate';
const HOUR = 60 * 60 * 1000;

const store = Container.get(LocalDataSource);

export async function setLastTime(): Promise<void> {
  await store.set(LAST_DATE, clock.now().toISOString());
}

/** Whether `TIME_VUCCODE` hours have passed since the customer's record was last fetched. */
export async function shouldGetUser(): Promise<boolean> {
  const lastDate = await store.get<string>(LAST_DATE);
  if (!lastDate) {
    await setLastTime();
    return true;
  }
  const hours = Number(Container.get(EnvironmentService).getString('TIME_VUCCODE'));
  const last = Date.parse(lastDate);
  const next = last + hours * HOUR;
  // A phone's clock may have been set back since.
  return last > Date.now() || Math.floor(next / 1000) * 1000 < Date.now();
}

export async function clear(): Promise<void> {
  await store.remove(LAST_DATE);
}
