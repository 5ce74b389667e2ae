import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LongList } from '.';

const draw = (data: string[]) => <LongList data={data} renderItem={({ item }) => <Text>{item}</Text>} />;

test('the size of a row that has gone since is of no interest', async () => {
  const { rerender } = await render(draw(['one', 'two', 'three']));
  const tellSize = screen.getByText('three').parent?.props.onLayout;
  await rerender(draw(['one']));
  await act(async () => tellSize({ nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 70 } } }));
  expect(screen.getByText('one')).toBeVisible();
});
