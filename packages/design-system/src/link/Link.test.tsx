import { screen } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { Link } from './Link';

test('a long text is cut at its end', async () => {
  await renderInTheme(<Link text="Ver todas as ofertas da semana nas lojas perto de você" />);
  const text = screen.getByText(/Ver todas/);
  expect(text).toHaveProp('numberOfLines', 1);
  expect(text).toHaveProp('ellipsizeMode', 'tail');
});
