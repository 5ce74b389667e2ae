import type { Customer } from '../data/customers.ts';
import type { Route } from '../http/Route.ts';
import { issueToken } from '../tokens.ts';
import { forMembers, refuse } from './services.ts';

const genders: Record<number, string> = { 1: 'FEMALE', 2: 'MALE' };

function statusOf({ loyalty }: Customer): string | undefined {
  if (loyalty?.isMember) return 'ORA_MEM_STATUS_ACTIVE';
  if (loyalty?.isPreRegistered) return 'CUSTOM_MEM_STATUS_PRECADASTRO';
  return undefined;
}

/** The member's record is the customer's own. */
function toMember(customer: Customer) {
  const { user, addresses } = customer;
  const names = user.name.split(' ');
  return {
    StatusCode: statusOf(customer),
    MemberNumber: user.cpf,
    CPF_c: user.cpf,
    LoyMemberId: 300_000_000 + user.id,
    PartyNumber: `P${user.id}`,
    ContactName: user.name,
    ContactFirstName: names[0],
    DateOfBirth: user.birthdate,
    Email_c: user.email,
    Phone_c: customer.loyalty?.isPreRegistered ? null : `55${user.phoneMobile}`,
    PostalCode: addresses[0]?.zipCode?.replace('-', '') ?? null,
    Gender_c: genders[user.gender ?? 0] ?? 'UNKNOWN',
    PotentialFraudulent_c: false,
    MGMCode_c: `ZOLT${user.id}`,
  };
}

const unknown = () => refuse(404, 'ZL0404', 'Membro não encontrado');

export const memberRoutes: Route[] = forMembers({
  'GET members/:number': ({ customer }) => (statusOf(customer) ? toMember(customer) : unknown()),

  'GET members/:number/pointBalances': ({ customer: { loyalty } }) => {
    if (!loyalty?.isMember) return unknown();
    const balance = { Balance: loyalty.points, PointType: 'zolt', Futurepoints: 0 };
    return { items: [balance], count: 1, hasMore: false, limit: 25, offset: 0 };
  },

  'GET occtoken': ({ customer }) => ({
    access_token: issueToken('commerce', String(customer.user.id), 1_800_000),
  }),
});
