import { Button } from '@zq-bc/design-system';
import { Frame, useRefInject } from '@zq-bc/ports';
import { Fact } from '../widgets/Fact';
import { StepHeader } from '../widgets/StepHeader';
import { StoreFact } from '../widgets/StoreFact';

const reminders = [
  'Leve um documento com foto de cada pessoa.',
  'Chegue 10 minutos antes do horário.',
  'O valor é pago na loja.',
];

/** What was booked. */
export function SummaryScreen() {
  const controller = useRefInject('AppointmentSummaryController');
  const saved = controller.getSavedAppointment();
  const { service, scheduleDate, store, schedules = [], infoPersonResponsible } = saved;
  const goOn = <Button fullWidth label="Ver meus agendamentos" onPress={() => controller.continue()} />;
  return (
    <Frame footer={goOn}>
      <StepHeader title="Agendamento realizado com sucesso!" />
      <Fact
        iconName="zqicon-stethoscope"
        title="Serviço"
        lines={[service?.name, service?.formatTime, service?.formatValue]}
      />
      <Fact iconName="zqicon-calendar-month" title="Data" lines={[scheduleDate?.dateFormat]} />
      {store && <StoreFact store={store} />}
      <Fact
        iconName="zqicon-people"
        title="Pessoas"
        lines={schedules.map(({ hour, name }) => `${hour} • ${name}`)}
      />
      <Fact
        iconName="zqicon-call"
        title="Responsável"
        lines={[infoPersonResponsible?.name, infoPersonResponsible?.phone]}
      />
      <Fact iconName="zqicon-info-circle" title="Para o dia da visita" lines={reminders} />
    </Frame>
  );
}
