/*
 * Loads the month's missions, starts them, and finds out which ones have been concluded since the
 * member last looked. Each new answer is compared with marks kept in local storage; missions not
 * marked yet are reported to analytics, and the last of them is given to the screen. A successful
 * start clears the marks and asks for the missions again, and so does a change of month ask again.
 */
import { useNow, useSubmission } from '@zq-bc/ports';
import { useEffect, useRef, useState } from 'react';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { showError } from '~/app/core/messages';
import { useQuery } from '~/app/core/query';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import { homeEvents } from './homeEvents';
import { findMonthName, type Mission } from './missions';

/** Of the month's missions, by their place, which ones the member knows to be done. */
const SEEN = 'missionStore-visible';
const NOT_FOUND = 404;

export interface ConcludedMission {
  /** From 0. */
  index: number;
  zoltMission: Mission;
}

/** Gives the last of those that have been concluded since the member was here. */
async function findNewlyConcluded(missions: readonly Mission[]): Promise<ConcludedMission | undefined> {
  const storage = Container.get(LocalDataSource);
  // A place beyond the stored list reads as undefined and so counts as not seen. With marks [true,
  // false] and both missions concluded, only index 1 is found, and [true, true] is stored.
  const seen = (await storage.get<boolean[]>(SEEN)) ?? [false, false];
  const found = missions
    .map((zoltMission, index) => ({ index, zoltMission }))
    .filter(({ index, zoltMission }) => zoltMission.status === 'concluded' && !seen[index]);
  // Each find gets its own event, though just the last one is returned for display.
  for (const { index } of found) {
    seen[index] = true;
    homeEvents.missionConcluded(index);
  }
  // Storing the marks is what keeps the same mission from being announced at the next answer.
  if (found.length > 0) await storage.set(SEEN, seen);
  return found.at(-1);
}

/** The month's missions, the start of them, and the one that has just been concluded. */
export function useMissions() {
  const { data, error, loading, retry } = useQuery('get-zolt-missions', undefined, {
    fetchPolicy: 'no-cache',
  });
  // Each month has its own.
  const month = useNow(findMonthName);
  // Starts as the current month, so the first run of the effect asks for nothing more: the query
  // has already done so. Afterwards each change of month asks once.
  const askedIn = useRef(month);
  useEffect(() => {
    if (askedIn.current !== month) void retry();
    askedIn.current = month;
  }, [month, retry]);

  const answer = data?.getZoltMissions;
  const [isStarting, submit] = useSubmission();
  const [concluded, setConcluded] = useState<ConcludedMission>();

  // Runs for each new answer. While there is none the list is empty, and nothing is stored or
  // announced.
  useEffect(() => {
    findNewlyConcluded(answer?.zoltMissions ?? []).then(
      found => found && setConcluded(found),
      captureException,
    );
  }, [answer]);

  const start = async (ids: number[]) => {
    homeEvents.missionsStarted();
    const options = { isQuiet: true, whenLost: 'repeat' } as const;
    // The marks are cleared before the missions are asked for again. In the other order, the new
    // answer could be compared with the old marks and a concluded mission would go unannounced.
    if (await mutate('active-zolt-mission', { ids }, options)) {
      await Container.get(LocalDataSource).set(SEEN, [false, false]);
      await retry();
    } else if (Container.get(UserProvider).isLogged()) {
      // Shown only to a customer who is still logged in. Without a session the failure passes with
      // no message from here.
      showError(Localized.strings.zolt.home_zolt.errorActiveMission);
    }
  };

  // `isLoading` is true only while there is no data at all, so the missions stay on the screen
  // during a later reload.
  return {
    missions: answer?.zoltMissions ?? [],
    info: answer?.zoltMissionInfo,
    isLoading: loading && !data,
    isError: Boolean(error),
    /** The programme has none for this member. */
    isMissing: answer?.status === NOT_FOUND,
    retry: () => void retry(),
    // Goes through `submit`, which is also where `isStarting` comes from.
    start: (ids: number[]) => void submit(() => start(ids)),
    isStarting,
    concluded,
    // Clears only what is displayed. The stored mark stays, so closing doesn't bring the mission
    // back.
    closeConcluded: () => setConcluded(undefined),
  };
}
