import { partnerInitials } from '@zq-bc/loyalty-app/src/services';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import type { StatusCode } from '../codes';

import { BalanceService } from './BalanceService';
import type { Member } from './ProgrammeClient';
import { ValidMemberService } from './ValidMemberService';

function toMember(cpf: string): Member {
  const environment = Container.get(EnvironmentService);
  const brand = environment.getString('APP_NAME') === 'CALMITOV' ? 'CALMITOV' : 'CALMIQUOR';
  return [cpf.replace(/\D/g, ''), environment.getString('ENVIRONMENT'), partnerInitials[brand]];
}

/** Where the member stands. Rejects with the answer's status: 404 for who is no member. */
export async function getStatusCode(token: string, cpf: string): Promise<StatusCode> {
  return (await new ValidMemberService(`Bearer ${token}`).getMemberStatusCode(...toMember(cpf))).StatusCode;
}

/** The member's points, with dots between the thousands. */
export async function getZoltBalance(token: string, cpf: string): Promise<string | number> {
  const { items } = await new BalanceService(`Bearer ${token}`).getBalance(...toMember(cpf));
  return items?.[0]?.Balance || 0;
}
