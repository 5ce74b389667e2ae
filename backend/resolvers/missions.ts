import { missions } from '../data/loyalty/missions.ts';
import { businessError } from '../errors.ts';
import type {
  MutationActivateMissionArgs,
  QueryGetZoltMissionsArgs,
  ZoltMission,
  ZoltMissionActivation,
  ZoltMissions,
} from '../schema.generated.ts';
import { startOfMonth } from '../treatments/calendar.ts';
import type { Context } from './Context.ts';
import { requireCustomer } from './customerOf.ts';

const DAY = 86_400_000;

/** What is spent counts for one mission after the other. */
function toMissions(isStarted: boolean, spent: number): ZoltMission[] {
  let isOpen = isStarted;
  let left = spent;
  return missions.map(({ id, purchaseValue, amountPoints }) => {
    const accumulatedValue = isOpen ? left : 0;
    const isConcluded = isOpen && accumulatedValue >= purchaseValue;
    const status = isConcluded ? 'concluded' : isOpen ? 'enabled' : 'disabled';
    isOpen = isConcluded;
    left -= purchaseValue;
    return {
      id,
      purchaseValue,
      amountPoints,
      status,
      isStarted,
      accumulatedValue,
      percent: Math.round((accumulatedValue / purchaseValue) * 100),
      remainingAmount: Math.max(0, Math.round((purchaseValue - accumulatedValue) * 100) / 100),
    };
  });
}

function getZoltMissions(asked: QueryGetZoltMissionsArgs, context: Context): ZoltMissions {
  const held = requireCustomer(asked, context).loyalty?.missions;
  if (!held) return { status: 404, error: 'Not Found' };
  const now = Date.now();
  const end = startOfMonth(now, 1) - 1000;
  const term = {
    dateStartTerm: new Date(startOfMonth(now)).toISOString(),
    dateEndTerm: new Date(end).toISOString(),
  };
  return {
    status: 200,
    zoltMissionInfo: {
      ...term,
      isStarted: held.isStarted,
      daysToEnd: Math.floor((end - now) / DAY),
    },
    zoltMissions: toMissions(held.isStarted, held.spent).map(mission => ({ ...mission, ...term })),
  };
}

function activateMission(asked: MutationActivateMissionArgs, context: Context): ZoltMissionActivation {
  const held = requireCustomer(asked, context).loyalty?.missions;
  if (!held || !missions.every(({ id }) => asked.ruleIds.includes(id))) {
    throw businessError('Missão não encontrada.');
  }
  held.isStarted = true;
  return { ids: asked.ruleIds, isActive: true };
}

export const missionQueries = { getZoltMissions };
export const missionMutations = { activateMission };
