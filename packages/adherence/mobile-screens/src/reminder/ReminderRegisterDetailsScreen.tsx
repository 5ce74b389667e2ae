/*
 * Asks for the days of a reminder and registers it through a controller that holds the doses. The
 * choices live in a local form until the customer saves; then they are written into the controller
 * one setter after another, and "onRegister" comes last because it takes no days itself. Once the
 * controller's state says success, the closing message replaces the form.
 */
import { Button } from '@zq-bc/design-system';
import { captureException, Frame, type ScreenProps, useNow, useRefInject, useSubmission } from '@zq-bc/ports';
import { toPlan } from '@zq-bc-adherence/business-impl/contracts';
import { findNextDay } from '@zq-bc-adherence/business-impl/rules';
import { useState } from 'react';
import { useFlashMessage, useToldState } from '../components/useFlashMessage';
import { DoseDays } from './DoseDays';
import { ReminderSaved } from './ReminderSaved';
import { areDaysReady, changeDays, emptyForm, makeReminder, type ReminderForm } from './reminderForm';

/** The days of a reminder whose medicine and doses "ReminderController" holds already. */
export function ReminderRegisterDetailsScreen({ route }: ScreenProps<'adherence/reminder-register-details'>) {
  const { treatmentId, typeOfInterval } = route.params;
  const controller = useRefInject('ReminderController');
  const permission = useRefInject('NotificationPermission');
  const [{ success }, outcome] = useToldState(controller);
  const { flashMessage, show } = useFlashMessage();
  // The doses are read once, on the first render. They go under "free-hours" whatever
  // "typeOfInterval" says, because "makeReminder" takes the list of the form's own type; the
  // route's value goes to "onRegister" as it came.
  const [form, setForm] = useState((): ReminderForm => {
    const schedules = { 'fix-interval': [], 'free-hours': controller.getSchedules() };
    return { ...emptyForm(), intervalType: 'free-hours', schedules };
  });
  // Without a medicine there is no id, so the days are settled as those of a new reminder.
  const nextDay = useNow(() => findNextDay(toPlan(makeReminder(form))));
  const [isBusy, submit] = useSubmission();
  if (success) return <ReminderSaved title="Lembrete cadastrado!" onClose={() => controller.goToHome()} />;

  const handleReminderRegister = () => {
    const { frequencyType, frequency, weekDays, startDate, endDate } = makeReminder(form);
    controller.setScheduleType(frequencyType);
    // A pattern fills its own setter alone: "ALTERNATED" with "15" gives the number 15, and what
    // is neither of the two named here counts as days of the week.
    if (frequencyType === 'RECURRENT') controller.setAllDays();
    else if (frequencyType === 'ALTERNATED') controller.setDaysInterval(Number(frequency));
    else controller.setWeekDays(weekDays);
    // No end date means a treatment without an end, which the controller has to be told expressly.
    if (endDate) controller.setEndDate(endDate);
    else controller.setContinuous();
    controller.setIniDate(startDate);
    controller.setTreatmentId(treatmentId);
    return controller.onRegister(typeOfInterval);
  };
  const handleNotificationsPermission = async () => {
    try {
      // Asking for the permission isn't awaited, so registering doesn't hang on the customer's
      // answer. A check that fails does stop it, with a message.
      if (!(await permission.isEnabled())) permission.enableNotification();
    } catch (error) {
      captureException(error);
      return show({ errorMessage: 'Não foi possível verificar as notificações. Tente novamente.' });
    }
    // Kept outside the "try", or a failure to register would be shown as one of the notifications.
    await handleReminderRegister();
  };
  return (
    <Frame
      notice={flashMessage ?? outcome}
      footer={
        <Button
          fullWidth
          label="Cadastrar"
          disabled={!areDaysReady(form)}
          loading={isBusy}
          onPress={() => void submit(handleNotificationsPermission)}
        />
      }
    >
      <DoseDays
        form={form}
        nextDay={nextDay}
        weekDayOptions={controller.getWeekDayFrequencyOptions()}
        onChange={change => setForm(held => changeDays(held, change))}
      />
    </Frame>
  );
}
