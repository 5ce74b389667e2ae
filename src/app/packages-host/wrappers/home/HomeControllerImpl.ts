import type { HomeController } from '@zq-bc/ports';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';

export class HomeControllerImpl implements HomeController {
  async goToHome(message?: string): Promise<void> {
    Navigation.navigate('NewHomePage');
    if (message) FlashMessageService.show({ type: FlashMessageType.Success, message });
  }

  async goToMoreMenu(): Promise<void> {
    Navigation.navigate('MoreMenuPage');
  }
}
