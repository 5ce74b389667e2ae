import { screen } from '@testing-library/react-native';
import { calmitovTheme } from '~/app/core/theme';
import { renderComponent } from '~/testing/renderComponent';
import { Progress } from '.';

const fill = () => screen.getByRole('progressbar').children[0];

test.each([
  [{ current: 1, max: 4 }, '25%'],
  [{ current: 2, min: 3, max: 5 }, '0%'],
  [{ current: 9, max: 5 }, '100%'],
  [{ current: 0, max: 0 }, '0%'],
  [{ current: 2, max: 2, min: 2 }, '0%'],
])('%p fills %s of the bar', async (props, width) => {
  await renderComponent(<Progress {...props} />);
  expect(fill()).toHaveStyle({ width });
});

test('an alert has its own colour, whatever the caller says', async () => {
  await renderComponent(<Progress current={2} max={5} showLabel alert color="green" />);
  expect(fill()).toHaveStyle({ backgroundColor: calmitovTheme.color.alert });
  expect(screen.getByText('2 de 5')).toBeOnTheScreen();
});
