import { screen, userEvent } from '@testing-library/react-native';
import { KitIcon } from './KitIcon';
import { replaceHtmlTag } from './replaceHtmlTag';
import { StarRating, type StarRatingProps } from './StarRating';
import { Stepper } from './Stepper';
import { renderInKit } from './testing/renderInKit';

jest.mock('./KitIcon', () => ({ KitIcon: jest.fn(() => null) }));
const drawn = () => jest.mocked(KitIcon).mock.calls.map(([{ source, color }]) => `${source} ${color}`);
beforeEach(() => jest.mocked(KitIcon).mockClear());

const [full, half, line] = ['star #20B4FE', 'star-half-alt #20B4FE', 'star-outline #636367'];

test.each<[StarRatingProps, string[], string | undefined]>([
  [{ ratingValue: 4.5 }, [full, full, full, full, half], '4,5'],
  [{ ratingValue: 3.04 }, [full, full, full, half, line], '3,0'],
  [{ ratingValue: 0 }, [line, line, line, line, line], undefined],
  [{ ratingValue: 1, maxStars: 2, disabled: true }, ['star #C7C7CC', 'star-outline #C7C7CC'], '1,0'],
])('%j', async (props, stars, text) => {
  await renderInKit(<StarRating {...props} />);
  expect(drawn()).toEqual(stars);
  expect(screen.queryByText(/\d/)?.props.children).toBe(text);
});

test('a press tells of the star', async () => {
  const onPress = jest.fn();
  await renderInKit(<StarRating ratingValue={1} precisionNumber="app" onPress={onPress} />);
  await userEvent.press(screen.getByLabelText('3 estrelas'));
  expect(onPress.mock.calls).toEqual([[3, 'app']]);
});

test('steps are done, under way or ahead', async () => {
  const array = ['Recebido', 'Em transporte', 'Entregue'].map(name => ({ name }));
  await renderInKit(<Stepper array={array} currentStep="2" currentStatus="error" />);
  expect(drawn()).toEqual(['check-circle #1BC035', 'times-circle #B00020']);
});

test('only plain tags of paragraphs and breaks go', () => {
  expect(replaceHtmlTag('<P>Um</p><br>dois<br /> <p class="a"><b>três</b><br/>')).toBe(
    'Umdois <p class="a"><b>três</b><br/>',
  );
});
