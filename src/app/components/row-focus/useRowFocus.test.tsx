import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import * as focus from '~/platform/focusView';
import { renderComponent } from '~/testing/renderComponent';
import { useRowFocus } from '.';

function List() {
  const [rows, setRows] = useState(['a', 'b', 'c']);
  const { rowOf, noteRemoval } = useRowFocus(rows);
  const remove = (row: string) => {
    noteRemoval(row);
    setRows(rows.filter(other => other !== row));
  };
  return rows.map(row => (
    <View key={row} testID={row} {...rowOf(row)}>
      <Text onPress={() => remove(row)}>{row}</Text>
    </View>
  ));
}

test('the focus goes on to the row that takes the place of a removed one, or else to the last', async () => {
  const led = jest.spyOn(focus, 'handOnFocus').mockImplementation();
  const goals = () =>
    led.mock.calls.map(([view]) => (view as { props?: { testID?: string } })?.props?.testID);
  await renderComponent(<List />);
  await fireEvent.press(screen.getByText('b'));
  await fireEvent.press(screen.getByText('c'));
  expect(goals()).toEqual(['c', 'a']);
  await fireEvent.press(screen.getByText('a'));
  expect(led).toHaveBeenCalledTimes(2);
});
