import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { startApp } from '~/testing';
import { getPaymentInput } from './getPaymentInput';

const debit = 'quorcalmitov_benvira';
const rest = { payment: debit, secondaryPayment: 'mundipagg_boleto' };
const savedCard = { id: 'cartao-1', gatewayId: 'wallet', isDefault: true, code: '123' };

test.each([
  ['what payroll debit leaves', true, rest, { id: 'mundipagg_boleto', benviraDebit: { limitUsed: 50 } }],
  ['payroll debit alone', true, { payment: debit }, { id: debit }],
  ['a debit that was never confirmed', false, rest, { id: debit }],
  [
    'a saved card',
    false,
    { payment: 'esmart_creditcard', installments: '2', card: savedCard },
    { installmentId: '2', creditCardId: null, creditCardIdString: 'cartao-1', creditCardIdMS: 'wallet' },
  ],
])('pays %s', async (_, benviraDebitValidated, fields, input) => {
  await startApp();
  const benviraDebit = { debit: { limitUsed: 50, subtotalValue: 50, surplus: 0 } };
  Container.get(BenviraProvider).setState({ benviraDebitValidated, benviraDebit });
  const answer = await getPaymentInput(fields);
  expect(answer).toMatchObject({ payment: input });
  expect('payment' in answer && 'benviraDebit' in answer.payment).toBe('benviraDebit' in input);
  expect(JSON.stringify(answer)).not.toContain('"123"');
});
