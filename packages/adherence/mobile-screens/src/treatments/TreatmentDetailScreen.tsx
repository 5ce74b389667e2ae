import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, Loaded, type ScreenProps, useRefInject, useSubmission } from '@zq-bc/ports';
import type { MedicationTreatment } from '@zq-bc-adherence/business-impl/contracts';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmationSheet } from '../components/ConfirmationSheet';
import { MedicineRow } from '../components/MedicineRow';
import { useEvents } from '../components/useEvents';
import { useToldState } from '../components/useFlashMessage';
import { reminderTexts, repurchaseTexts } from './reminderTexts';

function Section({ title, lines, children }: { title: string; lines: string[]; children?: ReactNode }) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground100');
  return (
    <View style={[styles.section, { backgroundColor }]}>
      <BrandText isHeading>{title}</BrandText>
      {lines.map(line => (
        <BrandText key={line}>{line}</BrandText>
      ))}
      {children}
    </View>
  );
}

type Removal = 'reminders' | 'treatment';

interface DetailsProps {
  medication: MedicationTreatment;
  reason: string;
  onRemove: (what: Removal) => void;
}

function Details({ medication, reason, onRemove }: DetailsProps) {
  const controller = useRefInject('TreatmentDetailController');
  const options = useRefInject('EditReminderController');
  const { reminder } = medication;
  const doses = reminder?.id ? reminder : undefined;
  const repurchase = reminder?.runOutReminder.isEnabled() ? reminder.runOutReminder : undefined;
  return (
    <>
      <Section title="Motivo" lines={[reason]}>
        <Button
          size="small"
          styleType="secondary"
          label="Alterar motivo"
          onPress={() => controller.goToChangeTreatmentReason(medication.id)}
        />
      </Section>
      <Section
        title="Lembrete de doses"
        lines={
          doses ? reminderTexts(doses, options.getWeekDayFrequencyOptions()) : ['Sem lembrete de doses.']
        }
      >
        {doses && (
          <Button
            size="small"
            styleType="secondary"
            label="Editar lembrete"
            onPress={() => controller.goToEditReminder(medication)}
          />
        )}
      </Section>
      {repurchase && (
        <Section
          title="Lembrete de compra"
          lines={repurchaseTexts(repurchase, options.getRunOutReminderOptions())}
        />
      )}
      {(doses || repurchase) && (
        <Button
          fullWidth
          styleType="secondary"
          label="Remover lembretes"
          onPress={() => onRemove('reminders')}
        />
      )}
      <Button
        fullWidth
        styleType="conversion-ghost"
        label="Remover medicamento"
        iconName="zqicon-delete"
        onPress={() => onRemove('treatment')}
      />
    </>
  );
}

const questions = {
  reminders: {
    title: 'Remover lembretes',
    question: 'Quer mesmo remover os lembretes?',
    text: 'Os avisos de doses e de recompra deste tratamento são apagados.',
  },
  treatment: {
    title: 'Remover medicamento',
    question: 'Quer mesmo remover o medicamento?',
    text: 'Ele sai do seu tratamento, com os lembretes de doses e de compra. O que você criou em Meus lembretes continua.',
  },
};

/** One medicine of the customer's, with its reminders. */
export function TreatmentDetailScreen({ route }: ScreenProps<'adherence/treatment-detail'>) {
  const { treatment, medication: given, fetchTreatment } = route.params;
  const controller = useRefInject('TreatmentDetailController');
  const send = useEvents('DetailsTreatment');
  const [state, flashMessage] = useToldState(controller);
  const [removal, setRemoval] = useState<Removal>();

  /** Whoever comes back may have changed it. */
  const isGivenOld = useRef(fetchTreatment);
  const [hasAsked, setAsked] = useState(fetchTreatment);
  const load = () => {
    setAsked(true);
    void controller.getTreatment(given.id);
  };
  useRefInject('ScreenNavHook').useFocusEffect(() => {
    controller.setSelectedTreatment(treatment);
    if (isGivenOld.current) load();
    isGivenOld.current = true;
  }, []);
  const medication = hasAsked ? state.treatment?.medications : given;
  const hasFailed = state.errorMessage !== '';
  const [isRemoving, submit] = useSubmission();

  const remove = ({ id, reminder }: MedicationTreatment) => {
    if (removal === 'treatment') {
      send('DetailsTreatment');
      return controller.removeTreatment(id);
    }
    send('DetailsReminder');
    const hasRepurchase =
      reminder?.runOutReminder.isEnabled() && reminder.runOutReminder.getRunOutReminderDate();
    return controller.removeReminder(reminder?.id, hasRepurchase ? id : undefined);
  };
  return (
    <Frame notice={removal ? undefined : flashMessage}>
      <MedicineRow name={given.name} details={[given.dosage]} />
      <Loaded
        load={{ data: medication, error: hasFailed ? '' : undefined, loading: !medication, retry: load }}
      >
        {shown => (
          <Details
            medication={shown}
            reason={state.treatment?.name ?? treatment.name}
            onRemove={setRemoval}
          />
        )}
      </Loaded>
      {removal && medication && (
        <ConfirmationSheet
          title={questions[removal].title}
          confirm={{ label: 'Remover', onPress: () => void submit(() => remove(medication)) }}
          isBusy={isRemoving}
          notice={flashMessage}
          onClose={() => setRemoval(undefined)}
        >
          <BrandText isStrong>{questions[removal].question}</BrandText>
          <BrandText>{questions[removal].text}</BrandText>
        </ConfirmationSheet>
      )}
    </Frame>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'flex-start', gap: 8, padding: 16, borderRadius: 8 },
});
