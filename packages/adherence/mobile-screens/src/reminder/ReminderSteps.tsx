/*
 * Leads through the two steps of a reminder, first the times and then the days, for registering
 * and editing alike. One form is held here for both steps and handed down with a way to change it,
 * so going back loses nothing. Saving is left to the "save" property, while success and messages
 * come from the controller's state. Changes in step 2 pass through "changeDays", which may move
 * the start date as well; those in step 1 are merged as they are.
 */
import { Frame, TwoActions, useNow, useRefInject, useSubmission } from '@zq-bc/ports';
import {
  type EditReminderController,
  type Medication,
  type MedicationTreatment,
  type RegisterReminderController,
  toPlan,
} from '@zq-bc-adherence/business-impl/contracts';
import { findNextDay, type SeenReminder } from '@zq-bc-adherence/business-impl/rules';
import { useState } from 'react';
import { MedicineRow } from '../components/MedicineRow';
import { StepperHeader } from '../components/StepperHeader';
import { useToldState } from '../components/useFlashMessage';
import { useStepBack } from '../components/useStepBack';
import { ReminderSaved } from './ReminderSaved';
import {
  areDaysReady,
  areTimesReady,
  changeDays,
  formOf,
  makeReminder,
  type ReminderForm,
  see,
} from './reminderForm';
import { ScheduleReminderStep1Form } from './ScheduleReminderStep1Form';
import { ScheduleReminderStep2Form } from './ScheduleReminderStep2Form';

type Controller = RegisterReminderController | EditReminderController;

interface ReminderStepsProps {
  controller: Controller;
  medication: Medication;
  title: string;
  saveLabel: string;
  savedTitle: string;
  /** Gives the medicine as it is now, when its reminder has changed since the customer has seen it. */
  save: (
    form: ReminderForm,
    medication: Medication,
    seen?: SeenReminder,
  ) => Promise<MedicationTreatment | undefined>;
  /** Told of what the customer does in a step. */
  onStep?: (action: 'close' | 'next' | 'back', step: number) => void;
}

/** The two steps to a medicine's reminder. */
export function ReminderSteps(props: ReminderStepsProps) {
  const { controller, onStep } = props;
  // A copy of its own, since "save" may bring a newer medicine than the one in the properties.
  const [medication, setMedication] = useState(props.medication);
  const [seen] = useState(() => see(medication));
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  const [{ success }, flashMessage] = useToldState(controller);
  const [isSaving, submit] = useSubmission();
  const [form, setForm] = useState(() => formOf(medication));
  const [step, setStep] = useState(1);
  const goBack = () => {
    onStep?.('back', step);
    setStep(1);
  };
  // There is a step to go back to only in step 2, and no longer once the reminder is saved.
  const beginToLeave = useStepBack(step === 2 && !success, goBack);

  // Undefined when no dose is to come, as with an end date of yesterday. It serves the text of
  // step 2 and, after saving, the choice of the closing message. As a hook it has to stand before
  // the early return.
  const nextDay = useNow(() => findNextDay(toPlan(makeReminder(form, medication))));
  if (success) {
    const rings = nextDay !== undefined;
    return <ReminderSaved title={props.savedTitle} rings={rings} onClose={() => controller.goToHome()} />;
  }

  const close = () => {
    onStep?.('close', step);
    beginToLeave();
    closePage();
  };
  const goOn = () => {
    onStep?.('next', step);
    setStep(2);
  };
  const save = async () => {
    // A medicine comes back when its reminder was changed elsewhere in the meantime. The form is
    // then filled anew from it, which drops the customer's own choices, and step 1 shows what is
    // stored now.
    const now = await props.save(form, medication, seen);
    // No medicine doesn't mean success by itself; that is read from the controller's state above.
    if (!now) return;
    setMedication(now);
    setForm(formOf(now));
    setStep(1);
  };
  // Each step checks just what it asks for: times in step 1, days in step 2. Going back is
  // disabled during a save, since the save may itself replace the form and the step.
  const actions =
    step === 1 ? (
      <TwoActions
        back={{ label: 'Cancelar', onPress: close }}
        next={{ label: 'Continuar', disabled: !areTimesReady(form), onPress: goOn }}
      />
    ) : (
      <TwoActions
        back={{ label: 'Voltar', disabled: isSaving, onPress: goBack }}
        next={{
          label: props.saveLabel,
          disabled: !areDaysReady(form),
          loading: isSaving,
          onPress: () => void submit(save),
        }}
      />
    );
  // The key gives each step a Frame of its own, so what the Frame and its fields keep inside
  // doesn't carry over to the other step. The choices survive because the form lives above it.
  return (
    <Frame
      key={step}
      notice={flashMessage}
      header={<StepperHeader title={props.title} currentStep={step} steps={2} onClosePress={close} />}
      footer={actions}
    >
      <MedicineRow name={medication.name} details={[medication.dosage]} />
      {step === 1 ? (
        <ScheduleReminderStep1Form
          form={form}
          fixedIntervals={controller.getFixedIntervalOptions()}
          onChange={change => setForm(held => ({ ...held, ...change }))}
        />
      ) : (
        <ScheduleReminderStep2Form
          form={form}
          weekDayOptions={controller.getWeekDayFrequencyOptions()}
          nextDay={nextDay}
          repetitions={controller.getRunOutReminderOptions()}
          onChange={change => setForm(held => changeDays(held, change))}
        />
      )}
    </Frame>
  );
}
