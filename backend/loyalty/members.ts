import type { Customer } from '../data/customers.ts';
import type { Route } from '../http/Route.ts';
import { issueToken } from '../tokens.ts';
import { accountOf } from './accounts.ts';
import { type Proof, refuseUntrusted } from './codeCheck.ts';
import { answerOnce, forMembers, json, type MemberCall, refuse, refuseStranger } from './services.ts';

const genders: Record<number, string> = { 1: 'FEMALE', 2: 'MALE' };

/** Whoever was refused with one tap isn't known here: they register with all their data. */
export function statusOf({ loyalty }: Customer): string | undefined {
  if (loyalty?.isStopped) return 'ORA_MEM_STATUS_INACTIVE';
  if (loyalty?.isMember) return 'ORA_MEM_STATUS_ACTIVE';
  if (loyalty?.isPreRegistered) return 'CUSTOM_MEM_STATUS_PRECADASTRO';
  if (loyalty?.oneClickCode === 60) return 'CUSTOM_MEM_STATUS_PREFATURADO';
  return undefined;
}

const partyNumber = ({ user }: Customer) => `P${user.id}`;
export const referralCode = ({ user }: Customer) => `ZOLT${user.id}`;

/** The member's record is the customer's own, with what the programme alone knows. */
function toMember({ state, customer }: MemberCall) {
  const { user, addresses, club, loyalty } = customer;
  return {
    StatusCode: statusOf(customer),
    MemberNumber: user.cpf,
    CPF_c: user.cpf,
    LoyMemberId: 300_000_000 + user.id,
    PartyNumber: partyNumber(customer),
    ContactName: user.name,
    ContactFirstName: user.name.split(' ')[0],
    DateOfBirth: user.birthdate,
    Email_c: user.email,
    Phone_c: loyalty?.isPreRegistered ? null : `55${user.phoneMobile}`,
    PostalCode: addresses[0]?.zipCode?.replace('-', '') ?? null,
    Gender_c: genders[user.gender ?? 0] ?? 'UNKNOWN',
    OriginPartner_c: 'CT',
    PartnerTier_c: club ? 'clube' : null,
    PotentialFraudulent_c: false,
    MGMCode_c: referralCode(customer),
    OptIn_CT_c: null,
    OptIn_QU_c: null,
    OptIn_WQ_c: null,
    OptIn_KX_c: null,
    ...accountOf(state, customer).changes,
  };
}

const unknown = () => refuse(404, 'ZL0404', 'Membro não encontrado');

/** What members may change themselves and the programme alone keeps */
const ownFields = [
  'PostalCode',
  'Gender_c',
  'AcceptFacebookPolicy_c',
  'OptIn_CT_c',
  'OptIn_QU_c',
  'OptIn_WQ_c',
  'OptIn_KX_c',
] as const;

type Changes = Proof & { Email_c?: string; Phone_c?: string } & Partial<
    Record<(typeof ownFields)[number], string>
  >;

function change({ state, customer }: MemberCall, changes: Changes) {
  const { Email_c: email, Phone_c: phone } = changes;
  // The shop knows the same e-mail and phone.
  customer.user = {
    ...customer.user,
    ...(email && { email: email.toLowerCase() }),
    ...(phone && { phoneMobile: phone.slice(-11) }),
  };
  const account = accountOf(state, customer);
  for (const field of ownFields) {
    const value = changes[field];
    if (value !== undefined) account.changes[field] = value;
  }
  return { data: { Authorized: true } };
}

export const memberRoutes: Route[] = forMembers({
  'GET members/:number': call => (statusOf(call.customer) ? toMember(call) : unknown()),

  'POST members/:number/:party': async call => {
    const { state, customer, request, parameters } = call;
    if (!statusOf(customer) || parameters.party !== partyNumber(customer)) return unknown();
    const changes: Changes = await request.json();
    return refuseUntrusted(state, customer.user.cpf, changes) ?? change(call, changes);
  },

  'GET members/:number/pointBalances': ({ customer: { loyalty } }) => {
    if (!loyalty?.isMember) return unknown();
    const balance = { Balance: loyalty.points, PointType: 'zolt', Futurepoints: 0 };
    return { items: [balance], count: 1, hasMore: false, limit: 25, offset: 0 };
  },

  'GET occtoken': ({ customer }) => ({
    access_token: issueToken('commerce', String(customer.user.id), 1_800_000),
  }),

  'POST logOut': () => ({}),

  'POST members/solicit2fa': async ({ customer, request }) => {
    const { memberNumber }: { memberNumber: string } = await request.json();
    return memberNumber === customer.user.cpf ? {} : refuseStranger();
  },
  'POST members/validate2fa': async ({ customer, request }) => {
    const { memberNumber, code }: { memberNumber: string; code: string } = await request.json();
    if (memberNumber !== customer.user.cpf) return refuseStranger();
    return code === '123456' ? { status: 200 } : json({ status: 400 }, 400);
  },
  'POST incident': async call => {
    const { MemberNumber }: { MemberNumber: string } = await call.request.json();
    if (MemberNumber !== call.customer.user.cpf) return refuseStranger();
    return answerOnce(call, () => ({ data: { lookupname: `2026-${call.state.nextId()}` } }));
  },
});
