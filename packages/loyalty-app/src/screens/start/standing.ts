import { statusOf } from '../../core/failures';
import type { Member } from '../../providers/UserProvider';

/**
 * What the programme knows of whoever has come: "refused" when the shop's token has run out, "unknown" when there was no
 * answer.
 */
export type Standing = 'member' | 'underWay' | 'new' | 'stopped' | 'refused' | 'unknown';

const standings: Record<string, Standing | undefined> = {
  ORA_MEM_STATUS_ACTIVE: 'member',
  CUSTOM_MEM_STATUS_PREFATURADO: 'underWay',
  CUSTOM_MEM_STATUS_PRECADASTRO: 'new',
};

const refusals: Record<number, Standing | undefined> = { 401: 'refused', 404: 'new' };

/** The record is the member's, or the programme's refusal. */
export function standingOf(user: Partial<Member>): Standing {
  if (user.StatusCode) return standings[user.StatusCode] ?? 'stopped';
  return refusals[statusOf(user) ?? 0] ?? 'unknown';
}
