import type { HomeController } from '@zq-bc/ports';
import { Navigation } from '~/app/core/navigation';

export class HomeControllerImpl implements HomeController {
  async goToHome(): Promise<void> {
    Navigation.navigate('NewHomePage');
  }

  async goToMoreMenu(): Promise<void> {
    Navigation.navigate('MoreMenuPage');
  }
}
