import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { renderComponent } from '~/testing/renderComponent';
import { Gallery } from '.';

const images = ['a', 'b', 'c'].map(name => ({ uri: `https://img.example/${name}.png` }));
const thumbnail = (place: number) => screen.getByLabelText(`Imagem ${place}`);
const scrollTo = (page: number) =>
  fireEvent.scroll(screen.getByTestId('pages'), { nativeEvent: { contentOffset: { x: page * 300, y: 0 } } });

test('a tapped thumbnail stays selected while the pages pass; a swipe then selects again', async () => {
  const scroll = jest.spyOn(ScrollView.prototype as never as { scrollTo: () => void }, 'scrollTo');
  await renderComponent(<Gallery images={images} />);
  await fireEvent(screen.getByTestId('pages'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  await fireEvent.press(thumbnail(3));
  expect(scroll).toHaveBeenCalledWith({ x: 600, animated: true });
  await scrollTo(1);
  expect(thumbnail(3)).toBeSelected();
  await scrollTo(2);
  await scrollTo(1);
  expect(thumbnail(2)).toBeSelected();
});
