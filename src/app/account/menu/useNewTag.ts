import { clock } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { LocalDataSource } from '~/app/core/storage';
import { ZOLT_CONSTS } from '~/app/loyalty';

const { COUNT_DAYS_TAG_NEW: TAG_SINCE } = ZOLT_CONSTS;
const DAY = 86_400_000;
const DAYS_SHOWN = 30;
/** Stands for a tag that the customer has seen. */
const LONG_AGO = 'Mon Apr 12 1960 15:11:13 GMT-0300 (-03)';

async function isStillNew(): Promise<boolean> {
  const store = Container.get(LocalDataSource);
  const since = await store.get<string>(TAG_SINCE);
  if (!since) await store.set(TAG_SINCE, String(clock.now()));
  return !since || Math.round((Date.now() - Date.parse(since)) / DAY) <= DAYS_SHOWN;
}

/** Whether the loyalty programme still counts as new: for 30 days, or until the customer taps on its list. */
export function useNewTag(): [isNew: boolean, endTag: () => void] {
  const [isNew, setNew] = useState(false);
  useEffect(() => {
    void isStillNew().then(setNew);
  }, []);
  const endTag = () => {
    setNew(false);
    void Container.get(LocalDataSource).set(TAG_SINCE, LONG_AGO);
  };
  return [isNew, endTag];
}
