import { Button } from '@zq-bc/design-system';
import { captureException, Frame, type ScreenProps, useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { useFlashMessage, useToldState } from '../components/useFlashMessage';
import { DoseDays } from './DoseDays';
import { ReminderSaved } from './ReminderSaved';
import { areDaysReady, changeDays, emptyForm, makeReminder } from './reminderForm';

/** The days of a reminder whose medicine and doses "ReminderController" holds already. */
export function ReminderRegisterDetailsScreen({ route }: ScreenProps<'adherence/reminder-register-details'>) {
  const { treatmentId, typeOfInterval } = route.params;
  const controller = useRefInject('ReminderController');
  const permission = useRefInject('NotificationPermission');
  const [{ success }, outcome] = useToldState(controller);
  const { flashMessage, show } = useFlashMessage();
  const [form, setForm] = useState(emptyForm);
  const [isBusy, submit] = useSubmission();
  if (success) return <ReminderSaved title="Lembrete cadastrado!" onClose={() => controller.goToHome()} />;

  const handleReminderRegister = () => {
    const { frequencyType, frequency, weekDays, startDate, endDate } = makeReminder(form);
    controller.setScheduleType(frequencyType);
    if (frequencyType === 'RECURRENT') controller.setAllDays();
    else if (frequencyType === 'ALTERNATED') controller.setDaysInterval(Number(frequency));
    else controller.setWeekDays(weekDays);
    if (endDate) controller.setEndDate(endDate);
    else controller.setContinuous();
    controller.setIniDate(startDate);
    controller.setTreatmentId(treatmentId);
    return controller.onRegister(typeOfInterval);
  };
  const handleNotificationsPermission = async () => {
    try {
      if (!(await permission.isEnabled())) permission.enableNotification();
    } catch (error) {
      captureException(error);
      return show({ errorMessage: 'Não foi possível verificar as notificações. Tente novamente.' });
    }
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
        weekDayOptions={controller.getWeekDayFrequencyOptions()}
        onChange={change => setForm(held => changeDays(held, change))}
      />
    </Frame>
  );
}
