import type {
  AppointmentLegalDataFormController,
  AppointmentSummaryController,
  NewAppointmentPersonalDataController,
  Person,
  PrivacyWarningController,
  ScheduledPerson,
} from '../../contracts';
import { AppointmentStepController, PersonStepController } from './AppointmentStepController';
import { orSorry } from './orSorry';

/** Step five: who comes at which hour. */
export class NewAppointmentPersonalDataControllerImpl
  extends PersonStepController
  implements NewAppointmentPersonalDataController
{
  setSchedules(schedules: readonly ScheduledPerson[]): void {
    this.appointment.save({ schedules });
  }

  continue(): void {
    const screenName = `/${this.serviceName}/dados_agendamento`;
    this.send('confirmacao_dados', { screenName, category: 'selecao_dados', label: 'continuar' });
    const responsible = this.getSavedAppointment().schedules?.find(({ isResponsible }) => isResponsible);
    if (!responsible) {
      this.navigator.navigate('healthhub/appointment-legal-data-form');
      return;
    }
    const { name, cpf, email, phone } = responsible;
    this.appointment.save({ infoPersonResponsible: { name, cpf, email, phone } });
    this.navigator.navigate('healthhub/privacy-warning');
  }
}

/** Asks who stands for the booking, when none of its people does. */
export class AppointmentLegalDataFormControllerImpl
  extends PersonStepController
  implements AppointmentLegalDataFormController
{
  continue(infoPersonResponsible: Person): void {
    const screenName = `/${this.serviceName}/dados_agendamento`;
    this.appointment.save({ infoPersonResponsible });
    this.send('confirmacao_dados_responsavel', {
      screenName,
      category: 'selecao_dados',
      label: 'continuar',
    });
    this.navigator.navigate('healthhub/privacy-warning');
  }
}

/** Asks for the consent to use everybody's data, and books. */
export class PrivacyWarningControllerImpl
  extends AppointmentStepController
  implements PrivacyWarningController
{
  async continue(): Promise<void> {
    const screenName = `/${this.serviceName}/salvar_agendamento`;
    this.send('salvar_agendamento', { screenName, category: 'enviar_agendamento', label: 'continuar' });
    const { service } = this.getSavedAppointment();
    await orSorry(this.appointment.saveApointment());
    // Whoever has given this booking up meanwhile may have begun another.
    if (this.getSavedAppointment().service !== service) return;
    // No way leads back to a step that would book again.
    this.navigator.endFlow(
      ['healthhub/service-selector', 'healthhub/privacy-warning'],
      'healthhub/appointment-summary',
    );
  }

  /** The people keep their data. */
  chooseOtherHours(): void {
    this.navigator.navigate('healthhub/appointment-details');
  }
}

/** What was booked. */
export class AppointmentSummaryControllerImpl
  extends AppointmentStepController
  implements AppointmentSummaryController
{
  continue(): void {
    const screenName = `/${this.serviceName}/confirmacao_agendamento`;
    this.send('confirmar_agendamento', { screenName, category: 'confirmar_agendamento', label: 'continuar' });
    this.navigator.navigate('healthhub/healthhub-home');
  }
}
