import { type DIContainerImpl, messageFor } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { CaregiverAdherenceController } from '../../contracts';
import type {
  CaregiverChange,
  CaregiverInvite,
  CaregiverLinkInput,
  CaregiverState,
  RepurchaseInfo,
} from '../model';
import { AbstractController } from './AbstractController';

export class CaregiverAdherenceControllerImpl
  extends AbstractController<CaregiverState>
  implements CaregiverAdherenceController
{
  constructor(container: DIContainerImpl) {
    super(container, { loading: 'idle', caregivers: [], members: [], errorMessage: '' });
  }

  private get repository() {
    return this.container.inject('CaregiverRepository');
  }

  listAll = () => this.attempt(async ({ cpf }) => this.setState(await this.repository.listAll(cpf)));

  listCaregiverMembers = () =>
    this.attempt(async ({ cpf }) => {
      this.setState({ members: (await this.repository.listCaregiverMembers(cpf)).caregivers });
    });

  save = (invite: CaregiverInvite) =>
    this.attempt(({ cpf, name }) => this.repository.create({ cpf, name, ...invite }));

  update = ({ caregiver_info: { member_caregiver_id, ...caregiver_info } }: CaregiverChange) =>
    this.attempt(({ cpf, name }) => {
      return this.repository.update({ cpf, name, member_caregiver_id, caregiver_info });
    });

  createMultipleRepurchase = (repurchases_info: RepurchaseInfo[]) =>
    this.attempt(({ cpf }) => this.repository.createMultipleRepurchase({ cpf, repurchases_info }));

  resendCaregiverToken = (link: CaregiverLinkInput) =>
    this.attempt(() => this.repository.resendCaregiverToken(link), 'success-resend');

  memberRemoveCaregiver = (link: CaregiverLinkInput) =>
    this.attempt(() => this.repository.memberRemoveCaregiver(link), 'success-remove');

  caregiverRemoveMember = (link: CaregiverLinkInput) =>
    this.attempt(() => this.repository.caregiverRemoveMember(link));

  /** Tells what came of it, and gives whether it is done: the state may be another question's by then. */
  private async attempt(
    run: (user: User) => Promise<void>,
    success: CaregiverState['loading'] = 'success',
  ): Promise<boolean> {
    this.setState({ loading: 'loading', errorMessage: '' });
    try {
      await run(await this.getUser());
      this.setState({ loading: success });
      return true;
    } catch (error) {
      this.setState({ loading: 'idle', errorMessage: messageFor(error) });
      return false;
    }
  }
}
