import { screen } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { BRAND_TOKENS as tokens } from '../tokens/tokenSets';
import { Snackbar } from './Snackbar';

test.each([
  ['warning', tokens.colorContent900],
  ['negative-alternative', tokens.colorContentWhite],
  [undefined, tokens.colorContentWhite],
] as const)('a snackbar of type %s writes in its colour', async (type, color) => {
  await renderInTheme(<Snackbar type={type} title="Título" message="Mensagem" />);
  expect(screen.getByText('Título')).toHaveStyle({ color });
  expect(screen.getByText('Mensagem')).toHaveStyle({ color });
});

test('a message has three lines, or two above a link or a button; an empty title none', async () => {
  const { rerender } = await renderInTheme(<Snackbar title="" message="Mensagem" />);
  expect(screen.getByText('Mensagem')).toHaveProp('numberOfLines', 3);
  expect(screen.queryByText('')).toBeNull();
  await rerender(<Snackbar message="Mensagem" linkProps={{ text: 'Ver' }} />);
  expect(screen.getByText('Mensagem')).toHaveProp('numberOfLines', 2);
});
