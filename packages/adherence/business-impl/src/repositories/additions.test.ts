import { NoConnectionError, NotFoundError } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '..';

const user = { cpf: '52998224725', name: 'Marina Teles' } as never;
const lost = () => new NoConnectionError({ cause: 'cut' });

interface Addition {
  list: string;
  add: string;
  /** What the back end answers with, for a list of ids of which the reminded one has a plan. */
  toList: (ids: number[], reminded?: number) => unknown;
  yes: unknown;
  no: unknown;
  run: (container: ReturnType<typeof startPackages>['container']) => Promise<unknown>;
  refusal: string;
}

const medicine = { code: '111000', name: 'Glicomel', dosage: '', activeIngredientIds: [] } as never;
const medicines: Addition = {
  list: 'TreatmentRepository.getTreatment',
  add: 'TreatmentRepository.saveTreatment',
  toList: (ids, reminded) => ({
    memberCares: {
      member_cares_info: ids.map(id => ({
        member_medications_info: [
          {
            member_medication_id: id,
            medication_info: { code: '111000', medication_name: 'Glicomel' },
            schedule_info: id === reminded ? { id: 41, schedule_times_info: [] } : null,
          },
        ],
      })),
    },
  }),
  yes: { registerMedicationTreatment: { member_medication_info: { id: 7 } } },
  no: { registerMedicationTreatment: { member_medication_info: null } },
  run: container => container.inject('TreatmentRepository').save(user, medicine),
  refusal: 'Tratamento já existe!',
};
const caregivers: Addition = {
  list: 'adherence.caregiver.getCaregiverList',
  add: 'adherence.caregiver.createCaregiver',
  toList: ids => ({
    listCaregivers: { caregivers: ids.map(id => ({ member_caregiver_id: id, phone: '(11) 98765-0988' })) },
  }),
  yes: { registerCaregiver: { message: 'OK' } },
  no: { registerCaregiver: { message: 'member_caregiver_already_exists' } },
  run: container =>
    container.inject('CaregiverRepository').create({
      ...{ cpf: '52998224725', name: 'Marina' },
      caregiver_info: { name: 'Caetano', phone: '(11) 98765-0988', member_medication_ids: [] },
    }),
  refusal: 'Você já convidou este cuidador.',
};

/** Adds one while the back end gives these answers, one after the other, and tells what came of it. */
async function add({ list, add: key, run }: Addition, lists: unknown[], answer: unknown) {
  const { container, ask } = startPackages('Calmitov', business);
  const sent: string[] = [];
  ask.mockImplementation(async (asked = '') => {
    sent.push(asked);
    const next = asked === list ? lists.shift() : answer;
    if (next instanceof Error) throw next;
    return next;
  });
  const outcome = await run(container).then(
    () => 'added',
    (error: Error) => error.message,
  );
  return { outcome, requests: sent.filter(asked => asked === key).length };
}

describe.each([
  ['a medicine', medicines],
  ['a caregiver', caregivers],
])('%s', (_, kind) => {
  const { toList, yes, no, refusal } = kind;
  it.each([
    ['is new, though the answer got lost', [toList([]), toList([7])], lost(), 'added'],
    ['is new, though the phone has sent it twice', [toList([]), toList([7])], no, 'added'],
    ['was there when the answer got lost', [toList([7]), toList([7])], lost(), refusal],
    ['was there', [toList([7]), toList([7])], no, refusal],
    ['is the first one', [new NotFoundError(), new NotFoundError()], yes, 'added'],
  ])('%s', async (__, lists, answer, expected) => {
    expect(await add(kind, lists, answer)).toEqual({ outcome: expected, requests: 1 });
  });

  it('is not sent when nobody knows what was there', async () => {
    const offline = new NoConnectionError();
    expect(await add(kind, [offline], yes)).toEqual({ outcome: offline.message, requests: 0 });
  });

  it('goes out again when the first one never arrived', async () => {
    expect(await add(kind, [toList([]), new NotFoundError()], lost())).toEqual({
      outcome: lost().message,
      requests: 1,
    });
  });
});

it('keeps the plan of a medicine that has come from another phone meanwhile', async () => {
  const lists = [medicines.toList([]), medicines.toList([7], 7)];
  expect(await add(medicines, lists, medicines.no)).toEqual({ outcome: medicines.refusal, requests: 1 });
});
