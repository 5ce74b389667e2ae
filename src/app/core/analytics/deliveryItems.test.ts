import { Localized } from '../texts';
import { sendEventViewItemListDeliveryOption, sendViewItemListEventDeliveryOptions } from './deliveryItems';

const express = { title: 'Entrega - Expressa', price: { value: 9.9 }, deadline: 3 };

test('a shipping quote lists its options and last the pick-up in a store', () => {
  const { items, ...rest } = sendEventViewItemListDeliveryOption('/cesta', { listShipping: [express] });
  expect(rest).toEqual({ screenName: '/cesta', item_list: '' });
  expect(items).toEqual([
    { item_name: 'Expressa', index: 0, price: 9.9, item_category: 'Entrega', dimension13: '3 dias' },
    {
      item_name: 'Retirada na loja',
      index: 1,
      price: 0,
      item_category: 'Retirada',
      dimension13: Localized.strings.zipcodeCheck.pickUpStoreTime,
    },
  ]);
  expect(sendEventViewItemListDeliveryOption('/cesta', null).items).toEqual([]);
});

test('delivery options tell their own deadline text, else the days', () => {
  const options = [express, { ...express, deadlineText: 'Hoje' }];
  const { items } = sendViewItemListEventDeliveryOptions('/entrega', options);
  expect(items.map(item => item.dimension13)).toEqual(['3 dia(s)', 'Hoje']);
});
