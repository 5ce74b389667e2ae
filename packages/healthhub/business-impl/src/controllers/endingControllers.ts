import type { DIContainerImpl } from '@zq-bc/ports';
import type {
  AppointmentLegalDataFormController,
  AppointmentSummary,
  AppointmentSummaryController,
  HealthHubStore,
  NewAppointmentPersonalDataController,
  PrivacyTerms,
  PrivacyWarningController,
  PrivacyWarningState,
  ScheduledPerson,
  TimeSchedule,
} from '../../contracts';
import { AppointmentStepController, PersonStepController } from './AppointmentStepController';
import { orSorry } from './orSorry';

const onwards = { category: 'selecao_dados', label: 'continuar' };

/** Step five: who comes at which hour. */
export class NewAppointmentPersonalDataControllerImpl
  extends PersonStepController
  implements NewAppointmentPersonalDataController
{
  constructor(container: DIContainerImpl) {
    super(container, {}, 'schedulestepfive');
  }

  getHours(): readonly TimeSchedule[] {
    return this.getSavedAppointment().get('hours') ?? [];
  }

  setSchedules(schedules: readonly ScheduledPerson[]): void {
    void this.container.inject('NewAppointmentPersonalDataRepository').setSchedules(schedules);
  }

  continue(hasResponsible: boolean): void {
    this.navigator.navigate(
      hasResponsible ? 'healthhub/privacy-warning' : 'healthhub/appointment-legal-data-form',
    );
  }

  analyticsLogEventContinue(): void {
    this.sendEvent('confirmacao_dados', `/${this.getServiceName()}/dados_agendamento`, onwards);
  }
}

/** Asks who stands for the booking, when none of its people does. */
export class AppointmentLegalDataFormControllerImpl
  extends PersonStepController
  implements AppointmentLegalDataFormController
{
  constructor(container: DIContainerImpl) {
    super(container, {}, 'appointmentlegaldataform');
  }

  continue(): void {
    this.navigator.navigate('healthhub/privacy-warning');
  }

  analyticsLogEventContinue(): void {
    const screenName = `/${this.getServiceName()}/dados_agendamento`;
    this.sendEvent('confirmacao_dados_responsavel', screenName, onwards);
  }
}

const notBegun = { loading: false, isDone: false, errorMessage: '' };

/** Asks for the consent to use everybody's data, and books. */
export class PrivacyWarningControllerImpl
  extends AppointmentStepController<PrivacyWarningState>
  implements PrivacyWarningController
{
  constructor(container: DIContainerImpl) {
    super(
      container,
      { statePrivacy: { errorMessage: '' }, stateCreateAppointment: notBegun },
      'privacywarning',
    );
  }

  async getPrivacyTerms(): Promise<PrivacyTerms> {
    const terms = await this.container.inject('PrivacyWarningRepository').getPrivacyTerms();
    this.setState({ statePrivacy: { terms, errorMessage: '' } });
    return terms;
  }

  async continue(): Promise<void> {
    const screen = this.navigator.topKey();
    this.setState({ stateCreateAppointment: { ...notBegun, loading: true } });
    const serviceId = this.getSavedAppointment().get('serviceId');
    try {
      await orSorry(this.appointment.saveApointment());
    } catch (failure) {
      const errorMessage = (failure as Error).message;
      this.setState({ stateCreateAppointment: { ...notBegun, errorMessage } });
      throw failure;
    }
    this.showBooked(screen, serviceId);
  }

  async settle(): Promise<boolean | undefined> {
    const screen = this.navigator.topKey();
    const serviceId = this.getSavedAppointment().get('serviceId');
    const isMade = await this.appointment.settleAppointment();
    if (isMade) this.showBooked(screen, serviceId);
    return isMade;
  }

  goBack(): void {
    this.navigator.goBack();
  }

  /** The people keep their data. */
  chooseOtherHours(): void {
    this.navigator.navigate('healthhub/appointment-details');
  }

  analyticsLogEventContinue(): void {
    const event = { category: 'enviar_agendamento', label: 'continuar' };
    this.sendEvent('salvar_agendamento', `/${this.getServiceName()}/salvar_agendamento`, event);
  }

  private showBooked(screen?: string, serviceId?: string): void {
    this.setState({ stateCreateAppointment: { ...notBegun, isDone: true } });
    // Whoever has given this booking up meanwhile may have begun another.
    if (this.getSavedAppointment().get('serviceId') !== serviceId) return;
    // No way leads back to a step that would book again.
    this.navigator.endFlow(
      screen,
      ['healthhub/service-selector', 'healthhub/privacy-warning'],
      'healthhub/appointment-summary',
    );
  }
}

/** What was booked. */
export class AppointmentSummaryControllerImpl
  extends AppointmentStepController
  implements AppointmentSummaryController
{
  constructor(container: DIContainerImpl) {
    super(container, {});
  }

  get appointmentSummary(): AppointmentSummary {
    const saved = this.getSavedAppointment();
    return {
      store: saved.get('store'),
      schedules: saved.get('schedules'),
      infoPersonResponsible: saved.get('infoPersonResponsible'),
      scheduleDate: saved.get('scheduleDate'),
      serviceName: saved.get('serviceName'),
      serviceTime: saved.get('serviceTime'),
      serviceValue: saved.get('serviceValue'),
    };
  }

  getAppointmentSummary(): AppointmentSummary {
    return this.appointmentSummary;
  }

  continue(): void {
    this.navigator.navigate('healthhub/healthhub-home');
  }

  goBack(): void {
    this.continue();
  }

  goToMap(storeSelected: HealthHubStore): void {
    this.container.inject('AddressMapController').goToMap(storeSelected);
  }

  analyticsLogEventContinue(): void {
    const name = 'confirmar_agendamento';
    const event = { category: name, label: 'continuar' };
    this.sendEvent(name, `/${this.getServiceName()}/confirmacao_agendamento`, event);
  }
}
