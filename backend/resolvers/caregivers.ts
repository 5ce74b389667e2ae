import { type CaregiverLink, CODE_TIME, INVITATION_CODE } from '../data/caregivers.ts';
import type { Customer } from '../data/customers.ts';
import type { Treatment } from '../data/treatments.ts';
import type {
  AcceptedInvitation,
  CaregiverChange,
  CaregiverInfoInput,
  MutationCaregiverRemoveMemberArgs,
  MutationMemberRemoveCaregiverArgs,
  MutationRegisterCaregiverArgs,
  MutationRegisterMultipleRepurchaseArgs,
  MutationResendCaregiverTokenArgs,
  MutationUpdateCaregiverArgs,
  MutationValidateCaregiverTokenArgs,
  SharedCare,
} from '../schema.generated.ts';
import { isCalendarDay } from '../treatments/calendar.ts';
import { careOf, patientOf, treatmentsOf } from './adherence.ts';
import type { Context } from './Context.ts';

const MOST_RESENDS = 3;

type Asked = { cpf: string; token?: string | null };

const toDate = (moment?: number) => (moment === undefined ? null : new Date(moment).toISOString());
const done = (): CaregiverChange => ({ message: 'OK' });

/** What the link shares, by what it is taken for. */
function toCares({ treatmentIds, memberId }: CaregiverLink, { state }: Context): SharedCare[] {
  const isShared = ({ id, customerId }: Treatment) => customerId === memberId && treatmentIds.includes(id);
  const shared = state.treatments.filter(isShared);
  return [...new Set(shared.map(careOf))].map(({ id, name }) => ({
    id,
    name,
    member_medications_info: shared
      .filter(treatment => careOf(treatment).id === id)
      .map(treatment => ({
        member_medication_id: treatment.id,
        repurchase_date: treatment.rebuy?.date,
        medication_info: { medication_name: treatment.name, dosage: treatment.dosage },
      })),
  }));
}

const toInvitation = (link: CaregiverLink, context: Context) => ({
  member_caregiver_id: link.id,
  phone: link.phone,
  expiration_date: link.accepted ? null : toDate(link.expiresAt),
  resend_token_attempts: link.resends,
  accepted_at: toDate(link.accepted?.at),
  cares_info: toCares(link, context),
});

const linksOf = ({ user }: Customer, { state }: Context) =>
  state.caregivers.filter(({ memberId }) => memberId === user.id);

/** Whom the customer supports. */
function membersOf(asked: Asked, context: Context) {
  const { user } = patientOf(asked, context);
  return context.state.caregivers
    .filter(({ accepted }) => accepted?.customerId === user.id)
    .map(link => {
      const member = context.state.customers.find(other => other.user.id === link.memberId);
      return { ...toInvitation(link, context), member_name: member?.user.name ?? '' };
    });
}

/** Only what is the customer's own can be shared. */
function readInfo(info: CaregiverInfoInput, customer: Customer, context: Context) {
  const own = new Set(treatmentsOf(customer, context).map(({ id }) => id));
  return {
    name: info.name,
    phone: info.phone.replace(/\D/g, ''),
    treatmentIds: info.member_medication_ids.filter(id => own.has(id)),
  };
}

const newCode = () => ({ code: INVITATION_CODE, expiresAt: Date.now() + CODE_TIME });

function end(isMeant: (link: CaregiverLink) => boolean, { state }: Context): CaregiverChange {
  const remaining = state.caregivers.filter(link => !isMeant(link));
  const message = remaining.length < state.caregivers.length ? 'OK' : 'invalid_member_id';
  state.caregivers = remaining;
  return { message };
}

const statusOf = ({ accepted }: CaregiverLink) => (accepted ? 'ACCEPTED' : 'PENDING');

export const caregiverQueries = {
  adherenceCaregiversList: (asked: Asked, context: Context) => ({
    member_caregivers_info: linksOf(patientOf(asked, context), context).map(link => ({
      member_caregiver_id: link.id,
      caregiver_name: link.name,
      caregiver_phone: link.phone,
      status: statusOf(link),
    })),
  }),
  listCaregivers: (asked: Asked, context: Context) => ({
    caregivers: linksOf(patientOf(asked, context), context).map(link => ({
      ...toInvitation(link, context),
      caregiver_name: link.name,
      caregiver_status: statusOf(link),
    })),
  }),
  listCaregiverMembers: (asked: Asked, context: Context) => ({ caregivers: membersOf(asked, context) }),
  listPatientsNextRepurchases(asked: Asked, context: Context) {
    const supported_repurchases_info = membersOf(asked, context);
    return { total_member_supported: supported_repurchases_info.length, supported_repurchases_info };
  },
};

export const caregiverMutations = {
  registerCaregiver({ data, token }: MutationRegisterCaregiverArgs, context: Context): CaregiverChange {
    const customer = patientOf({ cpf: data.cpf, token }, context);
    const info = readInfo(data.caregiver_info, customer, context);
    if (linksOf(customer, context).some(({ phone }) => phone === info.phone)) {
      return { message: 'member_caregiver_already_exists' };
    }
    const { state } = context;
    state.caregivers.push({
      id: state.nextId(),
      memberId: customer.user.id,
      ...info,
      ...newCode(),
      resends: 0,
    });
    return done();
  },
  updateCaregiver({ data, token }: MutationUpdateCaregiverArgs, context: Context): CaregiverChange {
    const customer = patientOf({ cpf: data.cpf, token }, context);
    const link = linksOf(customer, context).find(({ id }) => id === data.member_caregiver_id);
    if (!link) return { message: 'invalid_member_id' };
    const { treatmentIds, ...person } = readInfo(data.caregiver_info, customer, context);
    Object.assign(link, { treatmentIds }, !link.accepted && { ...person, ...newCode() });
    return done();
  },
  registerMultipleRepurchase(
    { data, token }: MutationRegisterMultipleRepurchaseArgs,
    context: Context,
  ): CaregiverChange {
    const treatments = treatmentsOf(patientOf({ cpf: data.cpf, token }, context), context);
    const changes = data.repurchases_info.map(info => ({
      treatment: treatments.find(({ id }) => id === info.member_medication_id),
      rebuy: { date: info.repurchase_date, frequency: info.repurchase_frequency_type },
    }));
    if (!changes.every(({ treatment, rebuy }) => treatment && isCalendarDay(rebuy.date))) {
      return { message: 'Dados inválidos para a recompra.' };
    }
    for (const { treatment, rebuy } of changes) if (treatment) treatment.rebuy = rebuy;
    return done();
  },
  resendCaregiverToken({ data, token }: MutationResendCaregiverTokenArgs, context: Context): CaregiverChange {
    const customer = patientOf({ cpf: data.cpf, token }, context);
    const link = linksOf(customer, context).find(({ id }) => id === data.member_caregiver_id);
    if (!link || link.accepted || link.resends >= MOST_RESENDS) {
      const message = 'O código não pode mais ser reenviado para este cuidador.';
      return { message, description: 'token_resending_is_not_available' };
    }
    Object.assign(link, newCode(), { resends: link.resends + 1 });
    return done();
  },
  memberRemoveCaregiver({ data, token }: MutationMemberRemoveCaregiverArgs, context: Context) {
    const { user } = patientOf({ cpf: data.cpf, token }, context);
    return end(({ id, memberId }) => id === data.member_caregiver_id && memberId === user.id, context);
  },
  caregiverRemoveMember({ data, token }: MutationCaregiverRemoveMemberArgs, context: Context) {
    const { user } = patientOf({ cpf: data.cpf, token }, context);
    return end(
      ({ id, accepted }) => id === data.member_caregiver_id && accepted?.customerId === user.id,
      context,
    );
  },
  /** The code holds for the customer with the invited phone alone. Asked again, it says the same. */
  validateCaregiverToken(
    { data, token }: MutationValidateCaregiverTokenArgs,
    context: Context,
  ): AcceptedInvitation {
    const { user } = patientOf({ cpf: data.caregiver_cpf, token }, context);
    const phone = data.caregiver_phone.replace(/\D/g, '');
    const { state } = context;
    const links = state.caregivers.filter(link => {
      const isOpen = !link.accepted || link.accepted.customerId === user.id;
      return isOpen && link.memberId !== user.id && link.phone === phone && link.code === data.token;
    });
    const link = links.find(({ accepted }) => !accepted) ?? links[0];
    if (!link || user.phoneMobile !== phone) return { description: 'caregiver_token_invalid' };
    if (!link.accepted && link.expiresAt < Date.now()) return { description: 'caregiver_token_expired' };
    link.accepted ??= { customerId: user.id, at: Date.now() };
    const member = state.customers.find(other => other.user.id === link.memberId);
    return { member_caregiver_info: { id: String(link.id), member_name: member?.user.name ?? '' } };
  },
};
