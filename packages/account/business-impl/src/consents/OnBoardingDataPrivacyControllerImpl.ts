import { changeFailed, type Navigator } from '@zq-bc/ports';
import type { DataPrivacyRepository, OnBoardingDataPrivacyController } from '../../contracts';
import { ConsentController } from './ConsentController';

const everything = {
  email: 'S',
  sms: 'S',
  appNotification: 'S',
  phone: 'S',
  siteAppPharmacy: 'S',
  pbm: 'S',
} as const;

export class OnBoardingDataPrivacyControllerImpl
  extends ConsentController<void>
  implements OnBoardingDataPrivacyController
{
  constructor(
    consents: DataPrivacyRepository,
    navigator: Navigator,
    private readonly edition: { navigate(): void },
  ) {
    super(consents, navigator);
  }

  async acceptPrivacy(): Promise<void> {
    const asker = this.ask();
    try {
      await this.consents.registryLgpd(everything);
      asker.onSuccess();
    } catch (error) {
      asker.onError(changeFailed(error, 'Erro ao cadastrar o novo usuário'));
    }
  }

  navigateToLgpdEditPrivacyScreen(): void {
    this.edition.navigate();
  }
}
