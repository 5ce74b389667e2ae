import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { packageService } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { backend } from '~/testing';
import { renderApp, startApp } from '~/testing/renderApp';

// The section is drawn without scrolling to it.
jest.mock('~/app/components/lazy-section/LazySection', () => ({
  LazySection: ({ children }: { children: ReactNode }) => children,
}));

const lia = { username: 'lia@exemplo.com', password: 'lia12345' };

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

test.each([
  [true, 'offer/activated-list'],
  [false, 'ZivoActivatedListPage'],
])(
  "shows activated offers where the rest of them is: in the package's screens, %p",
  async (isOn, screenName) => {
    await startApp({ customer: lia });
    await mutate('activate-zivo', { zivoCode: '27_1101' });
    backend.setRemoteConfig({ enable_micro_offer: isOn });
    await renderApp({ customer: lia });
    await waitFor(() => expect(packageService('OfferController')).toBeTruthy());
    await fireEvent.press(await screen.findByLabelText(/^1 oferta/));
    await waitFor(() => expect(Navigation.ref?.getRootState()?.routes.at(-1)?.name).toBe(screenName));
  },
);
