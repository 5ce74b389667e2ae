import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, start } from '../testing';

const ELIGIBLE = 'OptinRepository.getUserEligibility';

it.each([
  ['the code', true, 'OPTIN', ['adherence/otp-support']],
  ['the introduction', true, null, ['adherence/onboarding-information', { canNavigateToOtp: true }]],
  ["the programme's home", false, 'OPTIN', ['adherence/home-adherence']],
])('leads somebody who was invited to %s, and out of the way', async (_, isCovered, status, opened) => {
  const { open, ask, navigate, navigator } = start();
  ask.mockImplementation(async key =>
    key === ELIGIBLE ? { checkCustomerIsInCitiesCoverages: isCovered } : { adherenceCustomer: { status } },
  );
  await open('adherence/caregiver-adherence-redirect');
  await act(async () => {});
  expect(navigate.mock.calls).toEqual([opened]);
  expect(navigator.removeFromStack).toHaveBeenCalledWith(['adherence/caregiver-adherence-redirect']);
});

it('takes five digits, says that they are wrong, and whom the customer supports when they are right', async () => {
  const answer: { validateCaregiverToken: object } = { validateCaregiverToken: { description: 'wrong' } };
  const { open, sent } = start({ 'adherence.caregiver.verifyToken': answer });
  await open('adherence/otp-support');
  const field = () => screen.getByLabelText('Código de 5 números');
  // What is cut off is cut before the signs are left out.
  await fireEvent.changeText(field(), '12-345');
  expect(field().props.value).toBe('1234');
  await press('Verificar código');
  expect(sent).toEqual([]);

  await fireEvent.changeText(field(), '12345');
  await press('Verificar código');
  expect(await screen.findByRole('alert')).toBeOnTheScreen();
  answer.validateCaregiverToken = { member_caregiver_info: { id: '7', member_name: 'Benedita' } };
  await press('Verificar código');
  expect(await screen.findByText('Convite aceito!')).toBeOnTheScreen();
  expect(sent.at(-1)?.[1]).toMatchObject({
    data: { token: '12345', caregiver_phone: '11987654321', caregiver_cpf: '52998224725' },
  });
});
