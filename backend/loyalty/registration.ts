import type { Customer } from '../data/customers.ts';
import { digitsOf, findAddress } from '../data/places.ts';
import type { Call, Route } from '../http/Route.ts';
import type { State } from '../state.ts';
import { askForCode, isCodeRight, type Proof, refuseUntrusted, toVerdict } from './codeCheck.ts';
import { referralCode, statusOf } from './members.ts';
import { findCaller, forEverybody, forMembers, json, refuse, refuseStranger } from './services.ts';

const findByCpf = ({ customers }: State, number: unknown) =>
  customers.find(({ user }) => user.cpf === digitsOf(String(number ?? '')));

interface NewMember extends Proof {
  MemberNumber: string;
  ContactFirstName: string;
  ContactLastName: string;
  DateOfBirth: string;
  Email_c: string;
  Phone_c: string;
}

/** Who isn't known to the shop gets a record there, with no password yet. */
function createCustomer(state: State, member: NewMember): Customer {
  const id = state.nextId();
  const customer: Customer = {
    user: {
      id,
      cpf: digitsOf(member.MemberNumber),
      name: `${member.ContactFirstName} ${member.ContactLastName}`,
      email: member.Email_c.toLowerCase(),
      phoneMobile: digitsOf(member.Phone_c).slice(-11),
      phoneResidential: '',
      birthdate: member.DateOfBirth,
      gender: 0,
      subscriber: false,
      vucCode: `V${id}`,
      legacyId: 5000 + id,
    },
    password: '',
    isConfirmed: false,
    isInB2C: false,
    club: null,
    addresses: [],
    cards: [],
    consents: null,
    activatedOffers: [],
  };
  state.customers.push(customer);
  return customer;
}

/** Nobody joins without a code. */
async function join(call: Call) {
  const { state, request } = call;
  const member: NewMember = await request.json();
  const caller = findCaller(call);
  const cpf = digitsOf(member.MemberNumber);
  if (caller && caller.user.cpf !== cpf) return refuseStranger();
  const known = caller ?? findByCpf(state, cpf);
  if (known?.loyalty?.isMember) return refuse(409, 'ZL0409', 'Este CPF já participa da Zolt');
  const asks = state.settings.loyaltyCheck === 'fraud' ? 'fraud' : 'code';
  const refusal = refuseUntrusted(state, cpf, member, asks);
  if (refusal) return refusal;
  const customer = known ?? createCustomer(state, member);
  const { points = 0, hasOptedIn } = customer.loyalty ?? {};
  const missions = { isStarted: false, spent: 0 };
  customer.loyalty = { isMember: true, oneClickCode: null, points, hasOptedIn, missions };
  return json({ MemberNumber: cpf, StatusCode: statusOf(customer) }, 201);
}

/** Which of the two somebody else has already */
function takenFields(state: State, number: string | undefined, { searchParams }: URL): string[] {
  const email = searchParams.get('email')?.toLowerCase();
  const phone = digitsOf(searchParams.get('phone')).slice(-11);
  const others = state.customers.filter(({ user }) => user.cpf !== digitsOf(number));
  return [
    ...(email && others.some(({ user }) => user.email === email) ? ['Email_c'] : []),
    ...(phone && others.some(({ user }) => user.phoneMobile === phone) ? ['Phone_c'] : []),
  ];
}

interface Person {
  MemberNumber: string;
  FirstName: string;
  LastName: string;
  Birthday: string;
  Email: string;
}

/** What doesn't agree with the papers, which a made-up person has none of */
function findDifference(state: State, { MemberNumber, FirstName, LastName, Birthday, Email }: Person) {
  const { user } = findByCpf(state, MemberNumber) ?? {};
  const [first = '', ...others] = (user?.name ?? `${FirstName} ${LastName}`).toLowerCase().split(' ');
  if (!FirstName.toLowerCase().startsWith(first)) return 'FirstName';
  if (!LastName.toLowerCase().endsWith(others.at(-1) ?? '')) return 'LastName';
  if (user?.birthdate && !Birthday.startsWith(user.birthdate)) return 'DateOfBirth';
  return /^\S+@\S+\.\S+$/.test(Email) ? undefined : 'Email';
}

interface Analysis {
  CPF_c: string;
  Capability?: string;
}

interface CodeEntry {
  MemberId: string;
  Code: string;
  Token: string;
  TransactionID: string;
}

export const registrationRoutes: Route[] = [
  ...forEverybody({
    'POST members': join,

    'GET members/validation/:id': ({ state, url, parameters }) => {
      const taken = takenFields(state, parameters.id, url);
      return { Checked: taken.length === 0, InvalidField: taken };
    },

    'POST members/serasavalidation': async ({ state, request }) => {
      const difference = findDifference(state, await request.json());
      return difference ? { Authorized: false, Invalidfield: difference } : { Authorized: true };
    },

    'GET members/mgm/:code': ({ state, parameters }) => {
      const found = state.customers.filter(
        customer => customer.loyalty?.isMember && referralCode(customer) === parameters.code?.toUpperCase(),
      );
      // Teodoro has brought all the friends that he may.
      const items = found.map(({ user }) => ({
        MemberNumber: user.cpf,
        MGMLimitHit_c: user.cpf === '31622776631' ? 'Y' : 'N',
      }));
      return { items, count: items.length, hasMore: false };
    },

    'GET postalCode/:code': ({ parameters }) => {
      const address = findAddress(parameters.code ?? '');
      if (!address) return refuse(404, 'ZL0404', 'CEP não encontrado');
      return {
        PostalCode: digitsOf(address.zipCode),
        Street: address.street,
        District: address.district,
        City: address.city,
        State: address.state,
      };
    },

    'GET app/members/:cpf/status': ({ state, request, parameters }) => {
      if (!request.headers.get('recaptcha')) return refuse(400, 'ZL0400', 'Confirme que não é um robô');
      const customer = findByCpf(state, parameters.cpf);
      const StatusCode = customer && statusOf(customer);
      return StatusCode ? { StatusCode } : refuse(404, 'ZL0404', 'Membro não encontrado');
    },

    // Who is half registered or was refused can't sign in; of strangers nothing is said.
    'GET members/path-redirect': ({ state, request, url }) => {
      if (!request.headers.get('recaptcha')) return refuse(400, 'ZL0400', 'Confirme que não é um robô');
      const customer = findByCpf(state, url.searchParams.get('memberNumber'));
      const isMember = customer?.loyalty?.isMember;
      const isIncomplete = customer?.loyalty?.isPreRegistered;
      return {
        urlRedirect: isMember ? `${url.origin}/identity/authorize` : '',
        ...(!isMember && { RedirectError: isIncomplete ? 'IncompleteMember' : 'PotentialFraudulent' }),
        Application: 'zolt',
        BaseURL: `${url.origin}/identity`,
        // Who has joined in the programme's own app has no password yet.
        SecAuthorizeFlow: customer?.password ? 'signin' : 'signup',
      };
    },

    'POST fraud/analyse': async ({ state, request }) => {
      const { CPF_c }: Analysis = await request.json();
      if (state.settings.loyaltyCheck === 'fraud')
        return json(toVerdict(askForCode(state, CPF_c), true), 403);
      const verdict = toVerdict(askForCode(state, CPF_c));
      if (verdict.unlock_in === 0) return verdict;
      return json({ ...verdict, IDDevice: 77, event: { code: 'ZL0090' } }, 403);
    },

    'POST fraud/dna': async ({ state, request }) => {
      const { MemberId, Code, Token, TransactionID }: CodeEntry = await request.json();
      if (isCodeRight(state, MemberId, Code, Token, TransactionID)) return { Authorized: true, Fraud: false };
      return toVerdict(state.loyaltyCodes.get(MemberId) ?? askForCode(state, MemberId));
    },
  }),

  ...forMembers({
    /** What the shop already knows of its customer */
    'GET autocomplete/:number': ({ customer: { user, addresses } }) => {
      const [first, ...others] = user.name.split(' ');
      return {
        FirstName: first,
        LastName: others.join(' '),
        DateOfBirth: user.birthdate,
        Email: user.email,
        Phone: user.phoneMobile,
        PostalCode: digitsOf(addresses[0]?.zipCode),
      };
    },

    'GET members/:number/referralsmgm': ({ customer }) => {
      const friends: [name: string, date: string, points: number][] =
        customer.user.cpf === '27182818205'
          ? [
              ['Marina T.', '2026-03-05', 500],
              ['Otávio B.', '2026-06-21', 500],
              ['Davi N.', '2026-11-02', 0],
            ]
          : [];
      const items = friends.map(([ContactName, StartDate, FirstRedempBonusEarned_c]) => ({
        ContactName,
        StartDate,
        FirstRedempBonusEarned_c,
      }));
      return { items, count: items.length, hasMore: false, MaxBonus_c: 10 };
    },
  }),
];
