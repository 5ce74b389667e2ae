import { NotFoundError } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '.';

it.each([
  ['Calmitov', '0800 002-3030', 'atendimento@calmitov.example', 'tel:0800002-3030'],
  ['Calmiquor', '0800 001-2020', 'atendimento@calmiquor.example', 'tel:0800001-2020'],
] as const)('gives the contacts of %s, the phone first', async (brand, phone, email, address) => {
  const controller = startPackages(brand, business).container.inject('ContactHelpController');
  const items = [...controller.getContactItems().values()];
  expect(items.map(({ label }) => label)).toEqual([phone, email]);
  expect(items.map(item => controller.action(item))).toEqual([address, `mailto:${email}`]);
});

it('opens a help item and names it in analytics', async () => {
  const { container, navigate, logEvent } = startPackages('Calmitov', business);
  const controller = container.inject('HelpController');
  const items = await controller.getItems();
  for (const item of items) expect(controller.getPage(item.page)?.html).toBeTruthy();

  const item = items[1];
  if (!item) throw new Error('The list is too short');
  controller.navigateToHelpWebView(item);
  expect(navigate).toHaveBeenCalledWith('help/help-webview', item);
  expect(logEvent).toHaveBeenCalledWith('NavigateHelpWebView', {
    eventCategory: 'help',
    eventAction: 'clicou',
    eventLabel: 'frete_entrega',
    screenName: '/perfil_configuracoes/ajuda/frete_entrega',
  });
});

it.each([
  [new NotFoundError(), 'Ocorreu um erro ao carregar troca e devolução'],
  [new Error('remote config is away'), 'remote config is away'],
])('gives no exchange conditions when their switch cannot be read (%s)', async (error, message) => {
  const { container, getFlag } = startPackages('Calmitov', business);
  getFlag.mockImplementation(() => {
    throw error;
  });
  const controller = container.inject('ExchangeAndReturnConditionsController');
  await expect(controller.getContent()).rejects.toThrow(message);
});
