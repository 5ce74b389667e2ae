import { digitsOf } from '../data/places.ts';
import { businessError, serviceError } from '../errors.ts';
import type {
  AvailableChannels,
  CheckEmailCpfResult,
  CreateUserResult,
  ListLgpdResult,
  MutationCreateUserArgs,
  MutationRegisterLgpdArgs,
  MutationRemoveAccountArgs,
  MutationUpdateUserArgs,
  QueryAccountAuthGetAvailableChannelsArgs,
  QueryCheckEmailCpfArgs,
  QueryGetUserByIdArgs,
  QueryListLgpdArgs,
  QueryTermsAndPolicyArgs,
  QueryUserArgs,
  RegisterLgpdResult,
  User,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { customerOf, requireCustomer } from './customerOf.ts';
import { findCustomer } from './sessions.ts';

const maskEmail = (email: string) => email.replace(/^(.).*(?=@)/, '$1*****');
const maskPhone = (phone: string) =>
  phone.replace(/^\d\d(\d+)(\d{4})$/, (_, middle, end) => `(**) ${'*'.repeat(middle.length)}-${end}`);

function createUser({ user }: MutationCreateUserArgs, context: Context): CreateUserResult {
  const { state } = context;
  if (findCustomer(user.cpf, context)) throw businessError('Este CPF já tem cadastro.');
  if (findCustomer(user.email, context)) throw businessError('Este e-mail já tem cadastro.');
  const id = state.nextId();
  const { password, ...data } = user;
  const created: User = {
    ...data,
    id,
    cpf: digitsOf(user.cpf),
    email: user.email.trim().toLowerCase(),
    phoneMobile: digitsOf(user.phoneMobile),
    vucCode: `V${id}`,
    legacyId: 5000 + id,
  };
  state.customers.push({
    user: created,
    password,
    isConfirmed: false,
    isInB2C: false,
    club: null,
    addresses: [],
    cards: [],
    consents: null,
    activatedOffers: [],
  });
  return { user: created };
}

/** The host sends ISO dates, the packages Brazilian ones. */
const toIsoDate = (date: string) => date.replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1');

function updateUser({ user, token }: MutationUpdateUserArgs, context: Context): User {
  const customer = requireCustomer({ token }, context);
  const { name, email, phoneMobile, phoneResidential, birthdate, gender, subscriber } = user;
  const changes = Object.entries({
    name,
    email: email?.trim().toLowerCase(),
    phoneMobile: phoneMobile && digitsOf(phoneMobile),
    phoneResidential: phoneResidential && digitsOf(phoneResidential),
    birthdate: birthdate && toIsoDate(birthdate),
    gender: gender && Number(gender),
    subscriber,
  }).filter(([, value]) => value !== null && value !== undefined);
  customer.user = { ...customer.user, ...Object.fromEntries(changes) };
  return customer.user;
}

function removeAccount({ token }: MutationRemoveAccountArgs, context: Context): boolean {
  const customer = requireCustomer({ token }, context);
  context.state.customers = context.state.customers.filter(other => other !== customer);
  return true;
}

function checkEmailCpf({ data }: QueryCheckEmailCpfArgs, context: Context): CheckEmailCpfResult {
  const customer = findCustomer(data, context);
  return { userExist: customer !== undefined, hatchedEmail: customer && maskEmail(customer.user.email) };
}

function accountAuthGetAvailableChannels(
  { cpf, email }: QueryAccountAuthGetAvailableChannelsArgs,
  context: Context,
): AvailableChannels {
  const customer = findCustomer(cpf, context) ?? findCustomer(email ?? '', context);
  if (!customer) throw serviceError('Cadastro não encontrado.');
  return { email: maskEmail(customer.user.email), telephone: maskPhone(customer.user.phoneMobile ?? '') };
}

function listLgpd({ idCliente, cpf }: QueryListLgpdArgs, context: Context): ListLgpdResult {
  const customer = findCustomer(cpf, context);
  if (customer?.user.id !== idCliente) return { error: { message: 'Cliente não encontrado' } };
  return { success: { ...customer.consents }, error: { message: '' } };
}

function registerLgpd(
  { idCliente, cpf, consents }: MutationRegisterLgpdArgs,
  context: Context,
): RegisterLgpdResult {
  const customer = findCustomer(cpf, context);
  if (customer?.user.id !== idCliente) return { error: { message: 'Cliente não encontrado' } };
  customer.consents = { ...customer.consents, ...consents };
  return { success: { message: 'Preferências salvas' } };
}

export const accountQueries = {
  user: (asked: QueryUserArgs, context: Context) => customerOf(asked, context)?.user ?? null,
  getUserById: ({ userId }: QueryGetUserByIdArgs, { state }: Context) =>
    state.customers.find(({ user }) => user.id === userId)?.user ?? null,
  checkEmailCpf,
  accountAuthGetAvailableChannels,
  listLgpd,
  lgpdMessage: () => ({ message: 'Confira como usamos os seus dados.' }),
  termsAndPolicy: ({ name }: QueryTermsAndPolicyArgs) => name,
};

export const accountMutations = { createUser, updateUser, removeAccount, registerLgpd };
