import { ThemeFlavor } from '../theme/ThemeFlavor';
import {
  calmiquorHtmls,
  calmiquorStrings,
  calmitovHtmls,
  calmitovStrings,
  commonHtmls,
  formatOptional,
  Localized,
} from '.';

afterEach(() => {
  Localized.setStrings();
  Localized.setHtmls();
});

test('start-up chooses the brand; any other flavour means the common tables', () => {
  Localized.setStrings(ThemeFlavor.CALMITOV);
  Localized.setHtmls(ThemeFlavor.CALMITOV);
  expect(Localized.strings.contact.email).toBe('atendimento@calmitov.example');
  expect(Localized.strings.general).toEqual(calmiquorStrings.general);
  expect(Localized.htmls).toBe(calmitovHtmls);

  Localized.setStrings('another');
  Localized.setHtmls(ThemeFlavor.COMMON);
  expect(Localized.strings).toBe(calmiquorStrings);
  expect(Localized.htmls).toBe(commonHtmls);
});

test('a brand has every text of the common tree', () => {
  const paths = (tree: object, at = ''): string[] =>
    Object.entries(tree).flatMap(([key, value]) =>
      value && typeof value === 'object' ? paths(value, `${at}${key}.`) : `${at}${key}`,
    );
  expect(paths(calmitovStrings)).toEqual(paths(calmiquorStrings));
});

test('help pages of one brand replace the common ones', () => {
  expect([commonHtmls, calmiquorHtmls, calmitovHtmls].map(({ help }) => help.refund)).toEqual([
    'refund_calmitov.html',
    'refund_calmiquor.html',
    'refund_calmitov.html',
  ]);
  expect(commonHtmls.help.benvira).toBeUndefined();
  expect(calmitovHtmls.help.privacyPolicyV2).toBe('privacy_policy_v2.html');
});

test('texts follow their numbers', () => {
  const { title } = calmiquorStrings.buyAndPickUp.closestStoresSection;
  expect(title(0, 3, true)).toBe('3 farmácias próximas');
  expect(title(0, 1, false)).toBe('1 loja próxima');
  expect(title(0)).toBe('0 loja próxima');
  expect(title(1, 5)).toBe('Outras lojas próximas');

  const { price, ...item } = calmiquorStrings.subscriptions.addProducts.productItem;
  expect(price.accessibilityLabel(['12', '05', '10', '00'])).toBe(
    'De 12 reais e 05 centavos por 10 reais e 00 centavos',
  );
  expect(price.accessibilityLabel(['1', '01', '1', '00'])).toBe(
    'De 1 real e 01 centavo por 1 real e 00 centavos',
  );
  expect(item.addButton.accessibilityLabel('Dipirona')).toBe(
    'Toque para adicionar o Dipirona na sua assinatura',
  );

  expect(calmiquorStrings.storesList.distance(940)).toBe('940 m');
  expect(calmiquorStrings.storesList.distance(1500)).toBe('1,5 km');
  expect(calmiquorStrings.storesList.distance(Number.NaN)).toBe('');
  expect(formatOptional('Gênero')()).toBe('Gênero');
  expect(formatOptional('Gênero')(true)).toBe('Gênero (opcional)');
});
