import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { backend, startApp } from '~/testing';
import { CheckoutProvider } from './CheckoutProvider';

const notice = (message: string) => ({ prioritize_pix_info_message: message });

beforeEach(() => {
  backend.setRemoteConfig({ prioritize_pix: false });
  backend.setDocument('pix-payment-descriptions', 'staging', notice('Aprovação na hora'));
  backend.setDocument('pix-payment-descriptions', 'production', notice('Pague com Pix'));
});

test.each([
  ['development', 'Aprovação na hora'],
  ['production', 'Pague com Pix'],
])('reads the switches and the notice of %s', async (environment, pixInfoMessage) => {
  await startApp();
  jest.spyOn(Container.get(EnvironmentService), 'getString').mockReturnValue(environment);
  const checkout = new CheckoutProvider();
  expect(checkout.state).toMatchObject({ isPrioritizePix: true, pixInfoMessage: '' });
  await checkout.refresh();
  expect(checkout.state).toMatchObject({ isPrioritizePix: false, isEnableCardOrder3p: true, pixInfoMessage });
});

test('keeps the switches when the notice is out of reach', async () => {
  await startApp();
  const operation = '/remote-documents/pix-payment-descriptions';
  backend.misbehave({ operation, kind: 'http', times: 9 });
  const checkout = new CheckoutProvider();
  await checkout.refresh();
  expect(checkout.state).toMatchObject({ isPrioritizePix: false, pixInfoMessage: '' });
});
