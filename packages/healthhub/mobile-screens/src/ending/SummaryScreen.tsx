import { Button } from '@zq-bc/design-system';
import { Frame, useRefInject } from '@zq-bc/ports';
import { Fact } from '../components/Fact';
import { StepHeader } from '../components/StepHeader';
import { StoreFact } from '../components/StoreFact';

const reminders = [
  'Leve um documento com foto de cada pessoa.',
  'Chegue 10 minutos antes do horário.',
  'O valor é pago na loja.',
];

/** What was booked. */
export function SummaryScreen() {
  const controller = useRefInject('AppointmentSummaryController');
  const { appointmentSummary: summary } = controller;
  const { scheduleDate, store, schedules = [], infoPersonResponsible } = summary;
  const showAppointments = () => {
    controller.analyticsLogEventContinue();
    controller.continue();
  };
  const goOn = <Button fullWidth label="Ver meus agendamentos" onPress={showAppointments} />;
  return (
    <Frame footer={goOn}>
      <StepHeader title="Agendamento realizado com sucesso!" />
      <Fact
        iconName="zqicon-stethoscope"
        title="Serviço"
        lines={[summary.serviceName, summary.serviceTime, summary.serviceValue]}
      />
      <Fact iconName="zqicon-calendar-month" title="Data" lines={[scheduleDate?.dateFormat]} />
      {store && <StoreFact store={store} onMapPress={() => controller.goToMap(store)} />}
      <Fact
        iconName="zqicon-people"
        title="Pessoas"
        lines={schedules.map(({ hour, name }) => `${hour.hour} • ${name}`)}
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
