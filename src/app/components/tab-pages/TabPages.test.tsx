import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useColumn } from '@zq-bc/design-system';
import { Pressable, Text } from 'react-native';
import { type TabBarProps, TabPages } from '.';

const tabs = ['Recentes', 'Positivas', 'Críticas'].map(name => ({ name, label: name }));
const onChange = jest.fn();
let width: number;

const Bar = ({ titles, index, onSelect }: TabBarProps) =>
  titles.map((title, position) => (
    <Pressable
      key={title}
      role="tab"
      accessibilityLabel={title}
      aria-selected={position === index}
      onPress={() => onSelect(position)}
    />
  ));

const scrollTo = (pages: number) =>
  fireEvent.scroll(screen.getByTestId('pages'), { nativeEvent: { contentOffset: { x: pages * width } } });
const chosen = () => screen.getByRole('tab', { selected: true }).props.accessibilityLabel;

beforeEach(async () => {
  onChange.mockClear();
  width = (await renderHook(useColumn)).result.current.width;
  await render(
    <TabPages tabs={tabs} bar={Bar} onChange={onChange}>
      {(name, isVisible) => <Text>{`Página ${name}${isVisible ? '' : ' ao lado'}`}</Text>}
    </TabPages>,
  );
});

test('a swipe chooses the page that is more in sight, and counts once it has come to rest', async () => {
  await scrollTo(0.6);
  expect(chosen()).toBe('Positivas');
  await scrollTo(0);
  expect([chosen(), onChange.mock.calls]).toEqual(['Recentes', []]);
  await scrollTo(1);
  expect(screen.getByText('Página Positivas')).toBeOnTheScreen();
  expect(onChange.mock.calls).toEqual([['Positivas']]);
});

test('a tap passes the pages in between by, unless a finger takes them over', async () => {
  await fireEvent.press(screen.getByRole('tab', { name: 'Críticas' }));
  await scrollTo(1);
  expect([chosen(), onChange.mock.calls]).toEqual(['Críticas', [['Críticas']]]);
  await fireEvent(screen.getByTestId('pages'), 'touchStart');
  await scrollTo(1);
  expect([chosen(), onChange.mock.lastCall]).toEqual(['Positivas', ['Positivas']]);
});
