import { fireEvent, screen } from '@testing-library/react-native';
import { Form } from '~/app/components/form';
import { startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { CreditCardSelection } from './CreditCardSelection';

test('the page hears what is typed of a new card, but never its number', async () => {
  await startApp();
  const onFormField = jest.fn();
  const choice = {
    creditCard: null,
    isNewCreditCard: true,
    number: { current: null },
    loading: false,
    lookUp: jest.fn(),
    handleNewCreditCard: jest.fn(),
    handleChangeCreditCard: jest.fn(),
  };
  await renderComponent(
    <Form onSubmit={() => {}}>
      <CreditCardSelection choice={choice} onFormField={onFormField} />
    </Form>,
  );
  await fireEvent.changeText(screen.getByLabelText('Número do cartão'), '4111111111111111');
  await fireEvent.changeText(screen.getByLabelText('Nome impresso no cartão'), 'MARINA SOUZA');
  await fireEvent.changeText(screen.getByLabelText('Código de segurança'), '123');
  expect(onFormField.mock.calls).toEqual([
    [{ 'CreditCardSelection.ownerName': 'MARINA SOUZA' }],
    [{ 'CreditCardSelection.cvv': '123' }],
  ]);
});
