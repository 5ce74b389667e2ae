import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { SelectedMedication } from '@zq-bc-adherence/business-impl/contracts';
import { readClock } from '@zq-bc-adherence/business-impl/rules';
import { useState } from 'react';
import { Header } from '../components/Header';
import { useEvents } from '../components/useEvents';
import { usePeopleChange } from '../people/usePeopleChange';
import { type Rebuy, ScheduleRebuyForm } from './ScheduleRebuyForm';

type Props = ScreenProps<'adherence/schedule-rebuy-register-adherence'>;

const AFTER_CHOICE = 2;

/** Sets when the shared medicines that lack it are to be bought again, and goes on with the invitation. */
export function ScheduleRebuyRegisterAdherenceScreen({ route }: Props) {
  const { caregiver, selectedMedications } = route.params;
  const controller = useRefInject('CaregiverAdherenceController');
  const options = useRefInject('RegisterReminderController').getRunOutReminderOptions();
  const navigator = useRefInject('Navigator');
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  const send = useEvents(caregiver ? 'UpdateCaregiver' : 'RegisterCaregiver');
  const { isChanging, notice, change } = usePeopleChange();
  const missing = selectedMedications.filter(medicine => !medicine.repurchase_date);
  const [values, setValues] = useState<Rebuy[]>(() =>
    missing.map(({ medication }) => ({ name: medication, date: '', frequency: 'MONTHLY' })),
  );

  const tell = (event: Parameters<typeof send>[0]) => send(event, caregiver?.caregiver_status === 'PENDING');
  const leave = (event: 'BackRepurchase' | 'CancelRepurchase') => {
    tell(event);
    closePage();
  };
  const put = (index: number, value: Partial<Rebuy>) =>
    setValues(values.map((old, place) => (place === index ? { ...old, ...value } : old)));

  const dayOf = (medicine: SelectedMedication) =>
    medicine.repurchase_date ?? readClock(`${values[missing.indexOf(medicine)]?.date} 00:00`);
  const goOn = () => {
    const complete = selectedMedications.map(one => ({ ...one, repurchase_date: dayOf(one) }));
    const next = { selectedMedications: complete, step: AFTER_CHOICE };
    if (caregiver) navigator.navigate('adherence/caregiver-edit-adherence', { ...next, caregiver });
    else navigator.navigate('adherence/caregiver-register-adherence', next);
  };
  const save = () => {
    tell('SaveRepurchase');
    const repurchases = missing.flatMap((medicine, index) => {
      const day = dayOf(medicine);
      const frequency = values[index]?.frequency ?? '';
      return day
        ? {
            member_medication_id: Number(medicine.value),
            repurchase_date: day,
            repurchase_frequency_type: frequency,
          }
        : [];
    });
    void change(() => controller.createMultipleRepurchase(repurchases), goOn);
  };
  return (
    <Frame
      notice={notice}
      header={<Header title="Lembrete de recompra" onBackPress={() => leave('BackRepurchase')} />}
      footer={
        <>
          <Button
            fullWidth
            label="Salvar"
            loading={isChanging}
            disabled={values.some(({ date }) => !date)}
            onPress={save}
          />
          <Button
            fullWidth
            styleType="ghost"
            label="Cancelar"
            disabled={isChanging}
            onPress={() => leave('CancelRepurchase')}
          />
        </>
      }
    >
      <BrandText isQuiet>Quando você e seu cuidador devem lembrar de comprar de novo?</BrandText>
      <ScheduleRebuyForm
        purchaseReminderOptions={options}
        values={values}
        onChangeRebuyDate={(index, date) => put(index, { date })}
        onChangeFrequency={(index, frequency) => put(index, { frequency })}
      />
    </Frame>
  );
}
