import { screen } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { ProgressToast } from './ProgressToast';

const texts = {
  missingValueToBenefit: 'R$ 20,00',
  benefit: 'frete grátis',
  promotionalMechanics: 'acima de R$ 50,00',
};

test.each([
  [99, 99, 'Com mais R$ 20,00 ganhe frete grátis\nacima de R$ 50,00'],
  [100, 100, 'Sua compra possui frete grátis acima de R$ 50,00'],
  [130, 100, 'Sua compra possui frete grátis acima de R$ 50,00'],
])('at %i per cent', async (percentage, filled, line) => {
  await renderInTheme(<ProgressToast {...texts} addedItems={2} percentage={percentage} />);
  expect(screen.getByText(line, { normalizer: text => text })).toBeOnTheScreen();
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: filled });
});

test('one item is told in the singular; the button has a label unless its caller gives one', async () => {
  const { rerender } = await renderInTheme(
    <ProgressToast addedItems={1} percentage={0} ActionsButton={{}} />,
  );
  expect(screen.getByText('1 item adicionado')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Ir para a cesta' })).toBeOnTheScreen();
  await rerender(<ProgressToast addedItems={2} percentage={0} ActionsButton={{ label: 'Ver' }} />);
  expect(screen.getByText('2 itens adicionados')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Ver' })).toBeOnTheScreen();
});
