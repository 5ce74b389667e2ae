import { Container } from '~/app/core/container';
import { FlashMessageService } from '~/app/core/messages';
import { LocalNotifications } from '~/app/core/push';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { emptyForm } from '../reminder/reminderForm';
import { AdherenceProvider } from './AdherenceProvider';
import type { MemberMedication } from './AdherenceState';
import { saveReminder } from './saveReminder';

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
const start = async (customer = benedita) => {
  await startApp({ customer });
  return Container.get(AdherenceProvider);
};
const sent = (name: string) => backend.operations.filter(operation => operation.name === name);

it('leads through the cares page by page, and asks for a failed page again', async () => {
  const programme = await start();
  expect(await programme.getMotives()).toHaveLength(15);
  backend.misbehave({ operation: 'CareList', kind: 'error' });
  expect(await programme.fetchMoreTreatments()).toHaveLength(15);
  expect(await programme.fetchMoreTreatments()).toHaveLength(30);
  await programme.fetchMoreTreatments();
  expect(programme.state.listCaresMetadata).toMatchObject({ offset: 30, hasNextPage: false });

  await programme.searchForTreatments('a');
  await programme.fetchMoreTreatments();
  expect(sent('CareList').at(-1)?.variables).toMatchObject({ filters: { term: 'a', offset: '15' } });
});

it('shows what the last search found, whichever answer comes last', async () => {
  const programme = await start();
  backend.misbehave({ operation: 'Search', kind: 'late', delay: 300 });
  const earlier = programme.fetchSearch('sinvastatina');
  await programme.fetchSearch('losartana');
  await earlier;
  const names = programme.state.filteredSearchResult.map(({ name }) => name);
  expect(names.length).toBeGreaterThan(0);
  expect(names.join()).not.toMatch(/sinva/i);
});

it('stays in the programme when leaving it fails', async () => {
  const programme = await start();
  await programme.AdherenceCustomerGet();
  backend.misbehave({ operation: 'UnsubscribeAdherence', kind: 'error' });
  expect(await programme.optOut()).toBe(false);
  expect(programme.state.isAdherence).toBe(true);
  expect(await programme.optOut()).toBe(true);
  expect(programme.state.isAdherence).toBe(false);
});

it('registers a product once, and none without a choice', async () => {
  const programme = await start();
  await programme.addMedication({ careID: null });
  const product = { skuString: '109100', name: 'Enalivron', dosage: '10 mg', activeNumberIngredient: [] };
  programme.setState({ product });
  await Promise.all([programme.addMedication({ careID: null }), programme.addMedication({ careID: null })]);
  expect(sent('RegisterMedication')).toHaveLength(1);
  expect(programme.state.product).toBeNull();
  const added = (await programme.memberMedication()).at(-1);
  expect(added).toMatchObject({ care_info: { name: 'Outros' }, schedule_info: null });
});

it('takes a medicine for saved that was sent twice, and says so of one that was there before', async () => {
  const programme = await start();
  await programme.memberMedication();
  const show = jest.spyOn(FlashMessageService, 'show');
  const product = { skuString: '109100', name: 'Enalivron', dosage: '10 mg', activeNumberIngredient: [] };
  programme.setState({ product });
  backend.misbehave({ operation: 'register-medication', kind: 'twice' });
  await programme.addMedication({ careID: null });
  expect(programme.state.product).toBeNull();
  expect(show).not.toHaveBeenCalled();

  programme.setState({ product });
  await programme.addMedication({ careID: null });
  expect(programme.state.product).toBe(product);
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ message: 'Tratamento já existe!' }));
});

describe('a medicine that may be there already', () => {
  const product = (skuString: string) => ({ skuString, name: 'Glicomel', activeNumberIngredient: [] });
  const fromOtherPhone = () => {
    const [reminded] = backend.state.treatments;
    if (reminded) backend.state.treatments.push({ ...reminded, id: 9_999, code: '109100' });
  };

  it.each([
    ['was there, and the line breaks', '111000', 'lost', () => {}, 'there'],
    ['was there, and the back end breaks down', '111000', 'http', () => {}, 'there'],
    ['has come from another phone with a reminder', '109100', undefined, fromOtherPhone, 'there'],
    ['has come from there, and the answer gets lost', '109100', 'cut', fromOtherPhone, 'there'],
    ['is new, though its answer gets lost', '109100', 'cut', () => {}, 'added'],
  ] as const)('%s', async (_, sku, kind, before, outcome) => {
    const programme = await start();
    await programme.memberMedication();
    before();
    if (kind) backend.misbehave({ operation: 'register-medication', kind });
    const show = jest.spyOn(FlashMessageService, 'show').mockClear();
    programme.setState({ product: product(sku) });
    await programme.addMedication({ careID: null });
    const told = show.mock.calls.map(([{ message }]) => message);
    expect(told).toEqual(outcome === 'there' ? ['Tratamento já existe!'] : []);
    expect(programme.state.product === null).toBe(outcome === 'added');
  });

  it('can be the first one, where the back end refuses a list without any', async () => {
    const programme = await start();
    backend.state.treatments = [];
    const error = { message: 'Nenhum tratamento', exception: { status: 404 } };
    backend.misbehave({ operation: 'member-medication', kind: 'error', error, times: 9 });
    const show = jest.spyOn(FlashMessageService, 'show').mockClear();
    await programme.memberMedication();
    expect(programme.state).toMatchObject({ errorMemberMedications: false, knowsMedications: true });
    expect(show).not.toHaveBeenCalled();
    programme.setState({ product: product('109100') });
    backend.misbehave({ operation: 'register-medication', kind: 'lost' });
    await programme.addMedication({ careID: null });
    expect(programme.state.product).not.toBeNull();
    await programme.addMedication({ careID: null });
    expect(programme.state.product).toBeNull();
  });
});

it('has the phone ring by a reminder at once, also when the list of doses gets lost', async () => {
  const programme = await start();
  const isUnreminded = ({ schedule_info }: MemberMedication) => schedule_info === null;
  const { member_medication_id, medication_info } = (await programme.memberMedication()).find(
    isUnreminded,
  ) as MemberMedication;
  const form = { ...emptyForm(), typeOfInterval: 'free-hours', intervalOfDays: 'RECURRENT' } as const;
  const subject = { member_medication_id, medication: medication_info };
  const times = async () => {
    const notices = await Container.get(LocalNotifications).getScheduled('adherence');
    const own = notices.filter(({ kind }) => kind.text.includes(medication_info.medication_name));
    return [...new Set(own.map(({ time }) => new Date(time).getHours()))];
  };
  backend.misbehave({ operation: 'ListNotifications', kind: 'error', times: 9 });
  await saveReminder(programme, { ...form, ...subject, inputs: [{ time: '08:00', dose: 1 }] });
  expect(await times()).toEqual([8]);
  // The earlier plan is still there: the new one never arrived.
  backend.misbehave({ operation: 'schedule-notification-treatment', kind: 'lost' });
  const show = jest.spyOn(FlashMessageService, 'show').mockClear();
  await saveReminder(programme, { ...form, ...subject, inputs: [{ time: '09:00', dose: 1 }] });
  expect(show).toHaveBeenCalledTimes(1);
  expect(await times()).toEqual([8]);
  backend.misbehave({ operation: 'schedule-notification-treatment', kind: 'cut' });
  await saveReminder(programme, { ...form, ...subject, inputs: [{ time: '08:00', dose: 2 }] });
  expect(show).toHaveBeenCalledTimes(1);

  const { schedule_info } = (await programme.memberMedication()).find(
    held => held.member_medication_id === member_medication_id,
  ) as MemberMedication;
  await programme.removeSchedule(schedule_info?.id ?? 0);
  expect(await times()).toEqual([]);
});

it("leaves nothing of a customer's treatments behind", async () => {
  const programme = await start();
  expect(await programme.memberMedication()).not.toHaveLength(0);
  await Container.get(UserProvider).logout();
  expect(programme.state).toMatchObject({
    memberMedications: [],
    isAdherence: false,
    notifications: undefined,
  });
});
