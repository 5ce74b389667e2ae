import { act, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { Container } from '~/app/core/container';
import { LocalDataSource } from '~/app/core/storage';
import { renderComponent } from '~/testing/renderComponent';
import { ZoltPopUpRegister } from './ZoltPopUpRegister';

const LAST_SHOWN = 'zolt-pop-up-register-last';
const DAY = 86_400_000;

// Tests end animations at once, and the invitation with them.
beforeEach(() => jest.spyOn(Animated, 'sequence').mockReturnValue({ start() {}, stop() {} } as never));
afterEach(() => jest.restoreAllMocks());

test.each([
  [undefined, true],
  [6.5, false],
  [7.6, true],
])('the invitation of %s days ago lets the next one show: %s', async (days, isShown) => {
  const store = Container.get(LocalDataSource);
  if (days) await store.set(LAST_SHOWN, new Date(Date.now() - days * DAY).toString());
  else await store.removeKeys([LAST_SHOWN]);
  await renderComponent(<ZoltPopUpRegister />);
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(Boolean(screen.queryByText('Junte pontos Zolt'))).toBe(isShown);
});
