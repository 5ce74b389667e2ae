import { Platform } from 'react-native';
import * as format from '.';
import { getDescriptionParts, removeRestOfTags } from './descriptions';

type Format = typeof format;
type Name = {
  [Key in keyof Format]: Format[Key] extends (...values: never[]) => unknown ? Key : never;
}[keyof Format];

const cases: [Name, unknown[], unknown][] = [
  ['formatMoney', [0.125], 'R$ 0,13'],
  ['formatMoney', [1234.5], 'R$ 1234,50'],
  ['formatMoney', [-5], 'R$ -5,00'],
  ['formatMoney', [-0.001], 'R$ 0,00'],
  ['formatMoney', [null], 'R$ 0,00'],
  ['formatMoney', [Number.NaN], 'R$ 0,00'],
  ['formatDiscountLabel', [15.5], '-16%'],
  ['formatDiscountLabel', [undefined], '-0%'],
  ['sumReais', [[25.09, 21.18, 3.73]], 50],

  ['formatZipCode', ['01001000'], '01001-000'],
  ['formatZipCode', ['0100100'], '0100100'],
  ['formatZipCode', ['01001-000'], '01001-000'],
  ['formatZipCode', [undefined], undefined],
  ['cleanFormatZip', ['01001-000'], '01001000'],
  ['findState', ['sp'], null],
  ['findState', ['CE'], { value: 'CE', label: 'Ceara' }],
  ['formatCityAddress', ['Santos 2 (SP)'], 'Santos    SP '],

  ['formatCpf', ['00011122233'], '000.111.222-33'],
  ['formatCpf', ['000.111.222-33'], '000.111.222-33'],
  ['formatCpf', ['1234567'], '1234567'],
  ['formatCpf', [''], ''],
  ['isCPF', ['529.982.247-25'], true],
  ['isCPF', ['52998224725'], true],
  ['isCPF', [' 529.982.247-25 '], true],
  ['isCPF', ['52998224725@exemplo.com'], false],
  ['isCPF', ['529.982.247-24'], false],
  ['isCPF', ['5299822472'], false],
  ['isCPF', ['111.111.111-11'], false],

  ['formatPhone', ['11900000000'], '(11) 90000-0000'],
  ['formatPhone', ['1130000000'], '(11) 3000-0000'],
  ['formatPhone', ['+5511900000000'], '(11) 90000-0000'],
  ['formatPhone', ['(11) 90000-0000'], '(11) 90000-0000'],
  ['formatFullPhone', ['(11) 90000-0000'], '+5511900000000'],
  ['formatFullPhone', ['+55 (11) 90000-0000'], '+5511900000000'],

  ['formatDate', ['2024-03-01T02:00:00Z'], '29/02/2024'],
  ['formatDate', ['2024-03-01'], '01/03/2024'],
  ['formatDate', [null], null],
  ['formatDateDDMM', ['2024-03-01'], '01/03'],
  ['dateStringToIsoString', ['25/12/2023'], '2023-12-25T00:00:00.000Z'],
  ['dateStringToIsoString', ['31/02/2024'], '31/02/2024'],
  ['dateStringToIsoString', [''], ''],
  ['dateObjectToIsoString', [new Date(2024, 2, 1, 14, 30)], '2024-03-01T14:30:00.000Z'],
  ['getDate', ['2024-03-01T23:30:00-03:00'], new Date('2024-03-02T00:00:00Z')],

  ['capitalizeText', ['a  b'], 'A  B'],
  ['capitalizeText', ['RUA DAS FLORES'], 'Rua Das Flores'],
  ['capitalizeFirstLetters', ['maria da silva'], 'Maria da Silva'],
  ['capitalizeFirstLetters', ['MARIA DA SILVA'], 'Maria Da Silva'],
  ['capitalizeFirstLetters', ['whey protein 900 g'], 'Whey Protein 900 g'],
  ['formatEventLabelName', [' Ação Rápida '], 'acao_rapida'],
  ['removeSpecialCaracters', ['Olá, mundo!'], 'Ola_mundo'],
  ['hasSpecialCharacters', ['Açaí 2'], false],
  ['hasSpecialCharacters', ['nome!'], true],
  ['replaceSpecial', ['{*}% até {*}.', 10], '10% até .'],
  ['replaceSpecial', [undefined, 10], ''],

  [
    'ratingStars',
    [{ count: 8, histogram: { one: 1, two: 0, three: 0, four: 2, five: 5 } }],
    stars(63, 25, 0, 0, 13),
  ],
  [
    'ratingStars',
    [{ count: 0, histogram: { one: 0, two: 0, three: 0, four: 0, five: 0 } }],
    stars(0, 0, 0, 0, 0),
  ],
];

function stars(...values: number[]) {
  return values.map((value, i) => ({ count: 5 - i, value }));
}

const helpers = { ...format };

test.each(cases)('%s(%j) is %j', (name, values, expected) => {
  const run = helpers[name] as (...values: unknown[]) => unknown;
  expect(run(...values)).toEqual(expected);
});

test('an address is written without separators around what is missing', () => {
  const address = { street: 'Rua A', complement: 'apto 2', city: 'Santos', state: 'SP', zipCode: '01001000' };
  expect(format.formatNewAddress(address)).toBe('Rua A - apto 2\nSantos - SP\n01001-000');
  expect(format.formatNewAddress({ number: 12 })).toBe('12');
  expect(format.formatAddress({ ...address, number: 7, district: 'Centro' })).toBe(
    'Rua A, 7 - apto 2\n01001-000 - Centro\nSantos, SP',
  );
});

test('only Android gets an empty state to choose', () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  expect(format.mapStates()).toHaveLength(28);
  expect(format.mapStates()[0]).toEqual({ value: null, label: '' });
  platform.replaceValue('ios');
  expect(format.mapStates()).toHaveLength(27);
  platform.restore();
});

describe('the total of a cart', () => {
  const cart = {
    subtotal: { value: 100.1 },
    appliedCoupons: [{ freeShipping: true, savingPrice: { value: 5 } }],
    products: [{}, { CouponZQ: { savingPrice: { priceValue: { value: 10.2 } } } }],
    benviraDebit: { debit: { limitUsed: 20 } },
  };
  const quotes = [{ price: { value: 7.5 } }, { price: { value: 7.5 } }];

  test.each([
    ['a free-shipping coupon saves the shipping', quotes, false, 89.9],
    ['without quotes it saves its own value', [], false, 84.9],
    ['the payroll debit counts on demand', [], true, 104.9],
  ])('%s', (_, shipping, withDebit, value) => {
    const label = format.formatMoney(value);
    expect(format.getCartTotalPrice(cart, shipping, withDebit)).toEqual({
      __typename: 'Price',
      value,
      label,
    });
  });

  test('is zero without a cart', () => {
    expect(format.getCartTotalPrice(null)).toEqual({ __typename: 'Price', value: 0, label: 'R$ 0,00' });
  });

  test('has no quantity when nothing is in it', () => {
    expect(format.getCartQty([])).toBeNull();
    expect(format.getCartQty([{ qty: 2 }, { qty: 1 }])).toBe(3);
  });
});

test.each([
  [
    '<h2>Indicação</h2><p>Para dor.</p><h2>Advertências</h2><p>Não use se alérgico.</p>',
    ['Indicação', 'Para dor.', 'Advertências', 'Não use se alérgico.'],
  ],
  ['Indicação: para dor\nUso: adulto', ['Indicação', 'para dor', 'Uso', 'adulto']],
  ['<h2>Uso</h2>Um tablete ao dia.\n\nAgite antes.', ['Uso', 'Um tablete ao dia.', 'Agite antes.']],
  [
    '<h2>Uso</h2><p>Adulto.</p>\n<p>Oral.</p><p>Agite.</p><h2>Guarda</h2>Seca.\n\nAviso.\n\nLeia a bula.',
    ['Uso', 'Adulto.\n\nOral.\nAgite.', 'Guarda', 'Seca.', 'Aviso.\n\nLeia a bula.'],
  ],
  ['Dose: 1 comprimido<br><br>Peso: &lt; 30 kg', ['Dose', '1 comprimido', 'Peso', '< 30 kg']],
  ['<h2></h2><table><tr><td>Valor energético</td></tr></table>', []],
  ['<h2>Informações Nutricionais</h2>', []],
])('the description %j has its parts', (description, parts) => {
  expect(getDescriptionParts(description)).toEqual(parts);
});

test.each([
  ['1 comprimido<br>2 vezes ao dia', '1 comprimido\n2 vezes ao dia'],
  [
    'Peso < 30 kg ou idade <12: <b>não</b> use; febre > 38 °C',
    'Peso < 30 kg ou idade <12: não use; febre > 38 °C',
  ],
  ['Uso:<ul>\n<li>oral</li>\n<li class="x">adulto</li>\n</ul>\nAgite.', 'Uso:\n• oral\n• adulto\nAgite.'],
  [
    'Crian&ccedil;as: 5&nbsp;ml &le; 2&times; &#224;s 8&#xBA; &amp;lt; &nada;',
    'Crianças: 5\u00a0ml ≤ 2× às 8º &lt; &nada;',
  ],
  ['a > b <a href="#', 'a  b'],
])('the HTML %j reads %j', (html, text) => {
  expect(removeRestOfTags(html)).toBe(text);
});

test('filters keep what every field accepts, up to the limit', () => {
  const items = [1, 2, 3, 4, 5].map(id => ({ id, kind: id % 2 ? 'odd' : 'even' }));
  const ids = (...values: Parameters<typeof format.applyFilters<(typeof items)[0]>>) =>
    format.applyFilters(...values).map(item => item.id);
  expect(ids(items, { kind: ['odd'] }, 2)).toEqual([1, 3]);
  expect(ids(items, { kind: ['odd'], id: [2, 3] })).toEqual([3]);
  expect(ids(items, { kind: [] })).toEqual([]);
  expect(ids(items, {}, 2)).toEqual([1, 2, 3, 4, 5]);
});

test('empty members are filled at any depth, dates stay', () => {
  const date = new Date();
  const record = { a: null, b: { c: undefined, d: [], e: 0 }, date };
  expect(format.updateEmptyInObject(record, '')).toEqual({ a: '', b: { c: '', d: '', e: 0 }, date });
});

test('distances are metres in either direction', () => {
  const there = format.calculateDistance(-23.5505, -46.6333, -22.9068, -43.1729);
  expect(there).toBeGreaterThan(355_000);
  expect(there).toBeLessThan(365_000);
  expect(format.calculateDistance(-22.9068, -43.1729, -23.5505, -46.6333)).toBeCloseTo(there);
  expect(format.calculateDistance(1, 1, Number.NaN, 1)).toBeNaN();
});
