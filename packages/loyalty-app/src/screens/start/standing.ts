import { statusOf } from '../../core/failures';
import type { Member } from '../../providers/UserProvider';

/** What the programme knows of whoever has come; "unknown" when it didn't say. */
export type Standing = 'member' | 'underWay' | 'new' | 'stopped' | 'unknown';

const standings: Record<string, Standing | undefined> = {
  ORA_MEM_STATUS_ACTIVE: 'member',
  CUSTOM_MEM_STATUS_PREFATURADO: 'underWay',
  CUSTOM_MEM_STATUS_PRECADASTRO: 'new',
};

/** The record is the member's, or the programme's refusal. */
export function standingOf(user: Partial<Member>): Standing {
  if (user.StatusCode) return standings[user.StatusCode] ?? 'stopped';
  return statusOf(user) === 404 ? 'new' : 'unknown';
}
