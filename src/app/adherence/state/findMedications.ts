import type { Ask, RequestFailure } from '~/app/core/graphql';
import { saysNone } from '../notices/fetchReminders';
import type { MemberMedication } from './AdherenceState';

/** The customer's treatments as the back end has them, to see whether a change was made whose answer got lost. */
export async function findMedications(ask: Ask, cpf: string): Promise<readonly MemberMedication[]> {
  try {
    return (await ask('member-medication', { cpf })).memberMedication?.member_medications_info ?? [];
  } catch (failure) {
    if (saysNone(failure as RequestFailure)) return [];
    throw failure;
  }
}
