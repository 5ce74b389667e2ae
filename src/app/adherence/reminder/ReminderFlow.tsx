import { Button } from '@zq-bc/design-system';
import { useMessageFloor, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { H3 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { doseReminderEvents } from '../analytics';
import { AdherencePage } from '../components/AdherencePage';
import { MedCardReminder } from '../components/MedCardReminder';
import { TopNavigatorWithStepper } from '../components/TopNavigatorWithStepper';
import { useStepBack } from '../components/useStepBack';
import type { ReminderSubject } from '../state/AdherenceState';
import { DoseDays } from './DoseDays';
import { DoseTimes } from './DoseTimes';
import { isFirstPhaseReady, isSecondLevelReady, type ReminderForm } from './reminderForm';

interface ReminderFlowProps {
  medication?: ReminderSubject['medication'];
  start: () => ReminderForm;
  isEdit?: boolean;
  /** Ends when the customer has been told how it went. What it gives is shown in place of the form. */
  handleRegisterReminder: (form: ReminderForm) => Promise<ReminderForm | undefined>;
  onClose: () => void;
}

/** The two steps of a dose reminder. */
export function ReminderFlow(props: ReminderFlowProps) {
  const { medication, isEdit = false, handleRegisterReminder, onClose } = props;
  const texts = Localized.strings.adherence.scheduleReminder;
  const steps = texts.steps.map((title, index) => ({ id: index + 1, title }));
  const [form, setForm] = useState(props.start);
  const [loading, submit] = useSubmission();
  const [step, setStep] = useState<'0' | '1'>('0');
  const [footHeight, setFootHeight] = useState(0);
  useMessageFloor(footHeight);
  const shared = {
    form,
    isEdit,
    update: (change: Partial<ReminderForm> | ((held: ReminderForm) => Partial<ReminderForm>)) =>
      setForm(held => ({ ...held, ...(typeof change === 'function' ? change(held) : change) })),
  };

  // They count new reminders.
  const events = isEdit ? undefined : doseReminderEvents;
  const goOn = () => {
    events?.continueToNextStep();
    setStep('1');
  };
  const goBack = () => {
    events?.backToLastStep();
    setStep('0');
  };
  useStepBack(step === '1', goBack);
  const register = () => {
    events?.registerReminder();
    void submit(async () => {
      const now = await handleRegisterReminder(form);
      if (!now) return;
      setForm(now);
      setStep('0');
    });
  };
  const close = () => {
    events?.closeRegisterReminder(`/cadastrar_lembrete_${Number(step) + 1}`);
    onClose();
  };
  return (
    <AdherencePage>
      <TopNavigatorWithStepper title={texts.title} steps={steps} currentStep={step} onPressClose={close} />
      {/* Each step begins at its top. */}
      <Scroll key={step} style={{ flex: 1 }} contentContainerStyle={{ gap: 16, padding: 16 }}>
        {step === '0' ? (
          <>
            <MedCardReminder title={medication?.medication_name} laboratory={medication?.dosage ?? ''} />
            <H3>{texts.timesTitle}</H3>
            <DoseTimes {...shared} />
          </>
        ) : (
          <DoseDays {...shared} />
        )}
      </Scroll>
      <View
        style={{ flexDirection: 'row', gap: 16, padding: 16 }}
        onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
      >
        {step === '1' && <Button styleType="ghost" label={texts.goBack} onPress={goBack} />}
        <View style={{ flex: 1 }}>
          {step === '0' ? (
            <Button fullWidth label={texts.continue} disabled={!isFirstPhaseReady(form)} onPress={goOn} />
          ) : (
            <Button
              fullWidth
              styleType="conversion"
              label={texts.register}
              disabled={!isSecondLevelReady(form, isEdit)}
              loading={loading}
              onPress={register}
            />
          )}
        </View>
      </View>
    </AdherencePage>
  );
}

/** A reminder that isn't saved is given up; the customer is back where it began. */
export const leaveReminder = () => Navigation.navigate('HomeAdherence');
