import { monthNames } from '@zq-bc/design-system';
import { clock } from '@zq-bc/ports';
import type { QueryData } from '~/app/core/graphql';

export type Missions = QueryData<'get-zolt-missions'>['getZoltMissions'];
export type Mission = NonNullable<Missions['zoltMissions']>[number];

/** Of the month: "disabled" until the member starts, "concluded" when every mission is. */
export type MissionsStatus = 'disabled' | 'enabled' | 'concluded';

export function statusOf(
  isStarted: boolean | null | undefined,
  missions: readonly Mission[],
): MissionsStatus {
  if (!isStarted) return 'disabled';
  return missions.every(({ status }) => status === 'concluded') ? 'concluded' : 'enabled';
}

export const findMonthName = () => monthNames[clock.now().getMonth()]?.toLowerCase() ?? '';

/** "dez26", in the names of events. */
export const monthLabel = () =>
  `${findMonthName().slice(0, 3)}${String(clock.now().getFullYear()).slice(-2)}`;
