import { LgpdConsentsRepositoryImpl } from './LgpdConsentsRepositoryImpl';

const consents = {
  email: true,
  appNotification: false,
  pbm: true,
  siteAppPharmacy: true,
  sms: false,
  phone: true,
};
const users = { getCurrentUser: async () => ({ id: '123', cpf: '12345678901' }) } as never;

/** Plays the networking port, which hands the answer's data to the entry's mapper. */
const record = (answer: () => object) => {
  const fetch = jest.fn(async (_url, { mapResponse }) => mapResponse({ data: answer(), status: 200 }));
  const repository = new LgpdConsentsRepositoryImpl({ fetch } as never, users);
  return { fetch, isRecorded: repository.setConsents(consents) };
};

it('sends the consents under the names of the back end', async () => {
  const { fetch, isRecorded } = record(() => ({ registerLgpd: { success: { message: 'ok' } } }));
  expect(await isRecorded).toBe(true);
  expect(fetch.mock.calls[0]?.[1].body).toEqual({
    idCliente: 123,
    cpf: '12345678901',
    consents: { email: 'S', notificacao_app: 'N', pbm: 'S', site_app_farmacia: 'S', sms: 'N', telefone: 'S' },
  });
});

it('says no when the back end answers with an error, or not at all', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  expect(await record(() => ({ registerLgpd: { error: { message: 'CPF inválido' } } })).isRecorded).toBe(
    false,
  );
  const { isRecorded } = record(() => {
    throw new Error('offline');
  });
  expect(await isRecorded).toBe(false);
});
