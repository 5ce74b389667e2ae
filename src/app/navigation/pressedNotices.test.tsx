import { act, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { PushNotificationService } from '~/app/core/push';
import { renderApp } from '~/testing';

const messages = [
  [{ flag: 'zolt' }, 'EmbeddedZolt'],
  [{ url: 'home-adherence' }, 'OnboardingWelcome'],
  [{ url: 'home/zolt/embedded/extract' }, 'EmbeddedZolt'],
  [{ url: 'home/zolt/one-click/error' }, 'OneClickPage'],
  [{ orderId: '90002' }, 'OrderDetailPage'],
] as const;

it('opens a page for whatever message is pressed', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: { username: '52998224725', password: 'marina123' } });
  for (const [data, page] of messages) {
    await act(async () => Container.get(PushNotificationService).handleNotificationOpened({ data }));
    await waitFor(() => expect(Navigation.ref?.getCurrentRoute()?.name).toBe(page));
  }
});
