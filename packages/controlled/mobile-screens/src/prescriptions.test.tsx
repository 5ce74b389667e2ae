import { act, fireEvent, screen } from '@testing-library/react-native';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-controlled/business-impl';
import screens from '.';
import { maskBirthdate } from './components/PatientDataSectionComponent';

const photo = { base64: 'AAAA', filename: 'receita.png', size: 1000 };

/** The stripes on the boxes of what is in the cart: 3 is controlled, 4 is sold by prescription only. */
function start(stripes: number[]) {
  const stored = new Map<string, string>();
  const customer = { id: '123', name: 'Marina Teles', birthdate: '1990-03-05' };
  const pickPhoto = jest.fn(async () => photo);
  const host = startPackages('Calmitov', business, screens);
  const allowed = { hasPermission: async () => true, getPermission: async () => {} };
  host.container
    .single('CacheStore', () => {
      return {
        get: async (key: string) => JSON.parse(stored.get(key) ?? 'null') ?? undefined,
        set: async (key: string, value: unknown) => void stored.set(key, JSON.stringify(value)),
        remove: async (key: string) => void stored.delete(key),
      } as never;
    })
    .single('UserRepository', () => ({ getCurrentUser: async () => customer }) as never)
    .single('CartMedicationRepository', () => ({
      getMedications: () =>
        stripes.map((stripe, index) => ({
          sku: 112_000 + index,
          isControlled: () => stripe === 3,
          isPrescriptionOnly: () => stripe === 4,
        })),
    }))
    .single('CameraFactory', () => ({ getCamera: () => ({ takePhoto: pickPhoto }) }))
    .single('Gallery', () => ({ pickPhoto }))
    .single('CameraPermission', () => allowed)
    .single('GalleryPermission', () => allowed);
  const repository = host.container.inject('PrescriptionsRepository');
  return { ...host, customer, pickPhoto, repository };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function attachPhoto() {
  await press('Escolher arquivo');
  jest.useFakeTimers();
  await press('Selecionar uma foto');
  await act(() => jest.advanceTimersByTimeAsync(700));
  jest.useRealTimers();
}

const registration = 'PrescriptionRegistrationScreen';

test('a prescription is stored once all is said, and the next visit starts without it', async () => {
  const { open, repository, navigator, container } = start([3]);
  const { unmount } = await open(registration);
  expect(screen.getByRole('button', { name: 'Enviar receita' })).toBeDisabled();
  await attachPhoto();
  await press('Enviar receita');
  for (const error of [
    'Nome é obrigatório.',
    'Data do nascimento é obrigtória.',
    'Informe um sexo biológico.',
  ])
    expect(screen.getByText(error)).toBeOnTheScreen();

  await fireEvent.changeText(screen.getByLabelText('Nome do paciente'), 'José Sá');
  await fireEvent.changeText(screen.getByLabelText('Data do nascimento'), '01022000');
  await fireEvent.press(screen.getByRole('radio', { name: 'Masculino' }));
  await press('Enviar receita');
  expect(navigator.removeFromStack).toHaveBeenCalledWith(['PrescriptionRegistrationScreen']);
  const patient = { name: 'José Sá', birthdate: '01/02/2000', sex: 'M' };
  expect(await repository.getPrescriptionsByUser()).toEqual([{ patient, file: photo, products: [112_000] }]);

  await unmount();
  await open(registration);
  await attachPhoto();
  await press('Enviar receita');
  expect(screen.getByText('Informe um sexo biológico.')).toBeOnTheScreen();
  expect(await container.inject('PrescriptionsRepository').getAll()).toHaveLength(1);
});

test('without a controlled medicine only the sex is asked for; a photo that is too large stays out', async () => {
  const { open, pickPhoto, repository } = start([4]);
  await open(registration);
  expect(screen.queryByLabelText('Nome do paciente')).toBeNull();
  pickPhoto.mockResolvedValueOnce({ ...photo, size: 6_000_000 });
  await attachPhoto();
  expect(screen.getByText('Imagem deve ter no máximo 5MB.')).toBeOnTheScreen();
  await attachPhoto();
  await fireEvent.press(screen.getByRole('radio', { name: 'Feminino' }));
  await press('Enviar receita');
  const patient = { name: 'Marina Teles', birthdate: '05/03/1990', sex: 'F' };
  expect(await repository.getPrescriptionsByUser()).toEqual([{ patient, file: photo, products: [112_000] }]);
});

test('changes go one at a time, and two quick taps delete one prescription', async () => {
  const { open, repository, customer } = start([3]);
  const register = (name: string) => repository.register({ name, birthdate: '', sex: 'F' }, photo);
  const [first, second] = await Promise.allSettled([register('Ana'), register('Eva')]);
  expect([first.status, second.status]).toEqual(['fulfilled', 'rejected']);
  await register('Bia');
  expect((await register('Caio')).id).toBe('prescription-123|2');

  await open('PatientRegistrationDataSectionComponentUsageScreen');
  const remove = await screen.findByRole('button', { name: 'Remover Receita 2: Bia' });
  await act(async () => {
    void fireEvent.press(remove);
    void fireEvent.press(remove);
  });
  expect(await screen.findByText('Receita 2: Caio')).toBeOnTheScreen();
  expect(screen.getByText('Receita 1: Ana')).toBeOnTheScreen();

  customer.id = '456';
  expect(await repository.getAll()).toEqual([]);
});

test('where one prescription is taken, a medicine that comes into the cart later gets its own', async () => {
  const stripes = [3];
  const { open, repository, container } = start(stripes);
  const simple = container.inject('SimpleUploadContentFactory');
  container.single('PrescriptionUploadContentFactory', () => simple);
  await repository.register({ name: 'Ana', birthdate: '', sex: 'F' }, photo);
  const { unmount } = await open('PatientRegistrationDataSectionComponentUsageScreen');
  expect(await screen.findByText('Receita 1: Ana')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Adicionar/ })).toBeNull();

  await unmount();
  stripes.push(3);
  await open('PatientRegistrationDataSectionComponentUsageScreen');
  expect(await screen.findByRole('button', { name: 'Adicionar outra receita' })).toBeOnTheScreen();
});

test.each([
  ['0102200', '0102200'],
  ['01022000', '01/02/2000'],
  ['01/02/200', '0102200'],
])('the birth date "%s" shows as "%s"', (typed, shown) => {
  expect(maskBirthdate(typed)).toBe(shown);
});
