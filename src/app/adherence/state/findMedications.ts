import type { Ask } from '~/app/core/graphql';
import type { MemberMedication } from './AdherenceState';

/** The customer's treatments as the back end has them, to see whether a change was made whose answer got lost. */
export const findMedications = async (ask: Ask, cpf: string): Promise<readonly MemberMedication[]> =>
  (await ask('member-medication', { cpf })).memberMedication?.member_medications_info ?? [];
