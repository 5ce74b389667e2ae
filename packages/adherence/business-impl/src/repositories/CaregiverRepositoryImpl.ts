import { CustomerError, digitsOf } from '@zq-bc/ports';
import type { CaregiverRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import type {
  CaregiverInvite,
  CaregiverLinkInput,
  CaregiverList,
  CaregiverMember,
  Caregivers,
  PatientsNextRepurchases,
  RepurchaseInfo,
} from '../model';
import { toDay } from './days';
import { foundOr, ListPatientsNotFoundError, orNone } from './errors';

const ALREADY_INVITED = 'member_caregiver_already_exists';

/** What the back end's refusals mean to a customer. */
const refusals: Record<string, string> = {
  [ALREADY_INVITED]: 'Você já convidou este cuidador.',
  invalid_member_id: 'Este cuidador não faz mais parte da sua rede de apoio.',
};

const check = (message?: string | null) => {
  const refusal = refusals[message ?? ''];
  if (refusal) throw new CustomerError(refusal);
};

const toInfo = ({ caregiver_info: info }: CaregiverInvite) => ({
  name: info.name,
  phone: digitsOf(info.phone),
  email: null,
  member_medication_ids: info.member_medication_ids,
});

const toLink = ({ cpf, member_caregiver_id: id }: CaregiverLinkInput) => ({
  data: { cpf, member_caregiver_id: Number(id) },
});

/** Who looks after whose medicines. */
export class CaregiverRepositoryImpl implements CaregiverRepository {
  constructor(private readonly operations: Operations) {}

  async listAll(cpf: string): Promise<{ caregivers: CaregiverList[] }> {
    const answer = this.operations.run('adherence.caregiver.getCaregiverList', { cpf });
    return { caregivers: await orNone(answer.then(({ listCaregivers }) => listCaregivers.caregivers ?? [])) };
  }

  async listCaregiverMembers(cpf: string): Promise<{ caregivers: CaregiverMember[] }> {
    const answer = this.operations.run('adherence.caregiver.listCaregiverMembers', { cpf });
    const members = answer.then(({ listCaregiverMembers }) => listCaregiverMembers.caregivers ?? []);
    return { caregivers: await orNone(members) };
  }

  async listPatientsNextRepurchases(cpf: string): Promise<PatientsNextRepurchases> {
    const answer = this.operations.run('adherence.caregiver.listPatientsNextRepurchases', { cpf });
    return (await foundOr(answer, ListPatientsNotFoundError)).listPatientsNextRepurchases;
  }

  async getCaregivers(cpf: string): Promise<Caregivers> {
    const { caregivers } = await this.listAll(cpf);
    return { count_caregivers: caregivers.length, caregivers };
  }

  async create({ cpf, name, ...invite }: { cpf: string; name: string } & CaregiverInvite): Promise<void> {
    const caregiver_info = toInfo(invite);
    const data = { cpf, name, caregiver_info };
    const held = new Set((await this.listAll(cpf)).caregivers.map(({ member_caregiver_id: id }) => id));
    const findOut = async () => {
      const found = (await this.listAll(cpf)).caregivers.find(
        ({ phone }) => digitsOf(phone) === caregiver_info.phone,
      );
      if (!found) return undefined;
      return { registerCaregiver: { message: held.has(found.member_caregiver_id) ? ALREADY_INVITED : 'OK' } };
    };
    const answer = await this.operations.change('adherence.caregiver.createCaregiver', { data }, findOut, {
      isNo: ({ registerCaregiver }) => registerCaregiver.message === ALREADY_INVITED,
    });
    check(answer.registerCaregiver.message);
  }

  async update({
    cpf,
    name,
    member_caregiver_id: id,
    ...invite
  }: { cpf: string; name: string; member_caregiver_id: number | string } & CaregiverInvite): Promise<void> {
    const data = { cpf, name, member_caregiver_id: Number(id), caregiver_info: toInfo(invite) };
    const answer = await this.operations.change('adherence.caregiver.updateCaregiver', { data }, 'repeat');
    check(answer.updateCaregiver.message);
  }

  async createMultipleRepurchase({
    cpf,
    repurchases_info,
  }: {
    cpf: string;
    repurchases_info: RepurchaseInfo[];
  }): Promise<void> {
    const dated = repurchases_info.map(info => ({
      ...info,
      repurchase_date: toDay(info.repurchase_date) ?? '',
    }));
    const variables = { data: { cpf, repurchases_info: dated } };
    const answer = this.operations.change(
      'adherence.caregiver.createMultipleRepurchase',
      variables,
      'repeat',
    );
    const { message } = (await answer).registerMultipleRepurchase;
    if (message?.includes('inválidos')) throw new CustomerError(message);
  }

  /** Only some times for each caregiver, which the back end counts. */
  async resendCaregiverToken(link: CaregiverLinkInput): Promise<void> {
    const countResends = async () => {
      const caregiver = (await this.listAll(link.cpf)).caregivers.find(
        ({ member_caregiver_id: id }) => `${id}` === `${link.member_caregiver_id}`,
      );
      return caregiver?.resend_token_attempts ?? 0;
    };
    const before = await countResends();
    const key = 'adherence.caregiver.resendCaregiverToken';
    const answer = await this.operations.change(key, toLink(link), async () =>
      (await countResends()) > before
        ? { resendCaregiverToken: { message: 'OK', description: null } }
        : undefined,
    );
    const { description, message } = answer.resendCaregiverToken;
    if (description === 'token_resending_is_not_available') throw new CustomerError(message ?? '');
  }

  async memberRemoveCaregiver(link: CaregiverLinkInput): Promise<void> {
    await this.operations.change('adherence.caregiver.memberRemoveCaregiver', toLink(link), 'repeat');
  }

  async caregiverRemoveMember(link: CaregiverLinkInput): Promise<void> {
    await this.operations.change('adherence.caregiver.caregiverRemoveMember', toLink(link), 'repeat');
  }
}
