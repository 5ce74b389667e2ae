import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import { LgpdProvider } from '~/app/offers';
import { renderApp } from '~/testing';
import '../list/NewAddressListPage';
import './HintPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const title = 'Edite seu endereço aqui';

const view = View.prototype as unknown as { measureInWindow: jest.Mock };
beforeEach(() => void view.measureInWindow.mockReset());
/** Nothing can be pointed at before. */
const layOut = () => view.measureInWindow.mockImplementation(done => done(300, 100, 44, 44));

test.each([
  ['its button', () => fireEvent.press(screen.getByText('Entendi'))],
  ['the way back', () => act(async () => Navigation.pop())],
])('a hint points at the first address, until it has been closed by %s', async (_way, close) => {
  await renderApp({ customer });
  layOut();
  // A page that has just been uncovered has no place at first.
  view.measureInWindow.mockImplementationOnce(done => done(0, 0, 0, 0));
  const showOverlay = jest.spyOn(Navigation, 'showOverlay');
  await act(async () => Navigation.push('NewAddressListPage'));
  await screen.findByText(title);
  const anchor = expect.objectContaining({ y: 100, height: 44 });
  expect(showOverlay.mock.calls).toEqual([['HintPage', expect.objectContaining({ anchor })]]);
  showOverlay.mockRestore();
  await close();
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  expect(await Container.get(LocalDataSource).get('addressTooltipHasBeenSeen')).toBe(true);
});

test.each([true, false])(
  'the home page invites to the consents before or after its hint, not at once (hint due: %s)',
  async isHintDue => {
    await renderApp({ customer });
    const address = Container.get(GlobalAddressProvider);
    await waitFor(() => expect(address.isZipcodeAllowed()).toBe(true));
    await waitFor(() => expect(Container.get(LgpdProvider).state.resultLGPD.error).toBe(''));
    await Container.get(LocalDataSource).remove('@Lgpd:neverToAppearAgain');
    // The page that is visited meanwhile has a hint of its own.
    await Container.get(LocalDataSource).set('addressTooltipHasBeenSeen', true);
    layOut();
    const { globalAddress, lgpd } = Localized.strings;
    const { label, button } = globalAddress.toolTip;
    await act(async () => {
      address.setState({ isZipcodeAllowed: isHintDue });
      Navigation.push('NewAddressListPage');
    });
    await act(async () => Navigation.pop());
    await screen.findByText(isHintDue ? label : lgpd.modalTitle);
    await act(async () => address.setState({ isZipcodeAllowed: true }));
    expect(screen.queryByText(isHintDue ? lgpd.modalTitle : label)).toBeNull();
    if (!isHintDue) return;
    await fireEvent.press(screen.getByText(button));
    await screen.findByText(lgpd.modalTitle);
  },
);
