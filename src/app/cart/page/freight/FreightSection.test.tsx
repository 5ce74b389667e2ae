import { screen } from '@testing-library/react-native';
import type { ShippingOption } from '~/app/core/cart';
import { renderComponent } from '~/testing/renderComponent';
import { FreightSection } from './FreightSection';

const quote = (change: Partial<ShippingOption> = {}): ShippingOption => ({
  id: '1',
  type: 'Normal',
  title: 'Entrega padrão',
  price: { value: 0, label: 'R$ 0,00' },
  deadline: 1,
  deadlineText: 'Receba amanhã',
  deliveryForecast: null,
  sellerId: '1',
  quoteType: null,
  scheduleOptions: null,
  fastDeliveryDisabled: null,
  ...change,
});
const fast = quote({ title: 'Em 3 horas', quoteType: 'GEOLOCATION', price: { value: 14.9, label: '' } });
const tooHeavy = { reason: 'EXCEEDED_MAXIMUM_WEIGHT', productsAllowedQuantity: [] };
const scheduleOptions = { availableDates: [], availableHours: [] };

const pickUp = 'Compre e retire';
const fastTag = 'Entrega rápida';
const heavy = /passou do/;
const care = 'Benefício care';

test.each([
  ['an own seller without quotes', {}, [pickUp], [/^Entrega por/, /CEP/]],
  ['another seller without quotes', { buyAndPickup: false }, [/^Digite o CEP/], [pickUp]],
  ['another seller that does not deliver there', { buyAndPickup: false, quotes: [] }, [/^Indisponível/], []],
  ['a subscription that can not be picked up', { hasSubscriptionsItems: true }, [], [pickUp]],
  ['fast delivery', { quotes: [fast] }, [fastTag, 'R$ 14,90'], [heavy]],
  [
    'a cart too heavy for it',
    { quotes: [{ ...fast, fastDeliveryDisabled: tooHeavy }] },
    [fastTag, heavy],
    [],
  ],
  ['a benefit that pays', { quotes: [quote()], showFreeShipping: true }, [care], []],
  [
    'a benefit that pays only the next day',
    { quotes: [quote({ deadline: 2 })], showFreeShipping: true },
    ['Grátis'],
    [care],
  ],
  [
    'a benefit and a chosen day',
    { quotes: [quote({ scheduleOptions })], showFreeShipping: true },
    ['Entrega agendada'],
    [care],
  ],
  [
    'a club member',
    { quotes: [quote(), { ...fast, id: '2' }], isPrime: true },
    ['Clube', 'R$ 14,90'],
    [fastTag],
  ],
] as const)('%s', async (_, { quotes, ...props }: Record<string, unknown>, shown, hidden) => {
  await renderComponent(
    <FreightSection
      seller={{ name: 'Calmitov', shippings: quotes as ShippingOption[] }}
      isDelivered
      buyAndPickup
      isPrime={false}
      showFreeShipping={false}
      isLoading={false}
      hasSubscriptionsItems={false}
      subscriptionBuyAndPickupToggle={false}
      {...props}
    />,
  );
  for (const text of shown) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});
