import { fireEvent, screen } from '@testing-library/react-native';
import { Form } from '~/app/components/form';
import { renderComponent } from '~/testing/renderComponent';
import { WithdrawSection } from './WithdrawSection';

test('the page hears who fetches the order, and what was typed is there again', async () => {
  const onFormField = jest.fn();
  await renderComponent(
    <Form onSubmit={() => {}}>
      <WithdrawSection onFormField={onFormField} />
    </Form>,
  );
  const other = () => screen.getByRole('radio', { name: 'Outra pessoa vai retirar' });
  await fireEvent.press(other());
  await fireEvent.changeText(screen.getByLabelText('Nome completo'), 'Caetano Rocha');
  await fireEvent.changeText(screen.getByLabelText('CPF'), '27182818205');
  await fireEvent.press(screen.getByRole('radio', { name: 'Eu vou retirar' }));
  await fireEvent.press(other());
  expect(screen.getByDisplayValue('Caetano Rocha')).toBeVisible();
  expect(onFormField.mock.calls.flat()).toEqual([
    { withdraw: 'ThirdParty' },
    { 'ThirdParty.name': 'Caetano Rocha' },
    { 'ThirdParty.id': '271.828.182-05' },
    { withdraw: 'FirstParty' },
    { withdraw: 'ThirdParty' },
  ]);
});
