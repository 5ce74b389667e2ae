import { render } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { Announced } from './Announced';
import { InFrontContext } from './InFrontContext';

const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const said = () => say.mock.calls.map(([text]) => text);
beforeEach(() => say.mockClear());

test('what appears is said once, though a page shows it twice and the one beneath, too', async () => {
  const problem = (
    <Announced>
      <Text>Este CEP não existe</Text>
    </Announced>
  );
  await render(
    <>
      {problem}
      {problem}
      <InFrontContext value={false}>{problem}</InFrontContext>
    </>,
  );
  expect(said()).toEqual(['Este CEP não existe']);
});

test('of what was there before only a change is said, each time', async () => {
  const quantity = (count: number) => (
    <Announced isChange>
      <Text>{count}</Text>
    </Announced>
  );
  const { rerender } = await render(quantity(1));
  for (const count of [2, 2, 1]) await rerender(quantity(count));
  expect(said()).toEqual(['2', '1']);
});
