import { startPackages } from '@zq-bc/ports/testing';
import main from '..';

const plain = (line: string) => line.replace(/<[^>]*>/g, '');

it.each<['Calmitov' | 'Calmiquor', string[], string, number, string[]]>([
  ['Calmitov', [], 'default', 0, ['Frete grátis em todos os pedidos']],
  ['Calmiquor', ['enable_subscription_buy_and_pick'], 'default', 10, ['Frete grátis a partir do 2º pedido']],
  [
    'Calmiquor',
    ['enable_subscription_buy_and_pick', 'enable_pdp_subscription_discount'],
    'pbm',
    10,
    [
      '10% de desconto exclusivo e frete grátis a partir do 2º pedido',
      'Redução de preço com Desconto do Laboratório',
    ],
  ],
])('%s with %j tells what a subscription gives', (...row) => {
  const [brand, switches, benefit, discount, lines] = row;
  const { container, getFlag } = startPackages(brand, main);
  getFlag.mockImplementation(((key: string) => ({ asBoolean: switches.includes(key) })) as never);
  const { content, title } = container
    .inject('ISubscriptionInformativeStrategy')
    .getBenefitInfo(benefit, discount);
  expect(content.map(plain)).toEqual([...lines, 'Assinatura gratuita, sem taxas mensais']);
  expect(title).toBe(brand === 'Calmiquor' ? 'Assinatura Quor' : 'Assinatura Calmitov');
});
