import type { ChatNavigation } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';

export class ChatNavigationImpl implements ChatNavigation {
  async isOffered(): Promise<boolean> {
    const { ChatBotProvider } = await import('~/app/orders/shared');
    return Container.get(ChatBotProvider).getChatBotFeatureFlag();
  }

  navigate(): void {
    Navigation.showModal('ChatBotPage');
  }
}
