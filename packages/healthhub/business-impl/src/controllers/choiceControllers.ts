import type {
  DayToSchedule,
  HealthHubService,
  NewAppointmentDateController,
  NewAppointmentQuantityController,
  ServiceSelectionController,
} from '../../contracts';
import { AppointmentStepController } from './AppointmentStepController';
import { analyticsText } from './analyticsText';
import { orSorry } from './orSorry';

/** Step one: which service. */
export class ServiceSelectionControllerImpl
  extends AppointmentStepController
  implements ServiceSelectionController
{
  async getUsername(): Promise<string> {
    const { name } = await this.container.inject('UserRepository').getCurrentUser();
    return name;
  }

  getServices(category: string): Promise<readonly HealthHubService[]> {
    return orSorry(this.container.inject('HealthHubCategoryRepository').getServices(category));
  }

  setService(service: HealthHubService): void {
    const name = analyticsText(service.name);
    // Each service has days of its own.
    if (service.id !== this.serviceId) this.appointment.save({ scheduleDate: undefined });
    this.appointment.save({ service });
    this.send('seleciona_servico', {
      screenName: `${name}/escolha_tipo`,
      category: 'escolha_tipo',
      action: 'selecionou',
      label: `seleciona_${name}`,
    });
  }

  continue(): void {
    const screenName = `/${analyticsText(this.serviceName)}/escolha_tipo`;
    this.send('seleciona_servico', { screenName, category: 'selecao_dados', label: 'continuar' });
    this.navigator.navigate('healthhub/new-appointment-quantity');
  }
}

/** Step two: for how many people. */
export class NewAppointmentQuantityControllerImpl
  extends AppointmentStepController
  implements NewAppointmentQuantityController
{
  getMaxSlotsPerUser(): Promise<number> {
    return orSorry(this.container.inject('SchedulesRepository').getMaxSlotsPerUser());
  }

  setAppointmentQuantitySelection(appointmentQuantity: number): void {
    this.appointment.save({ appointmentQuantity });
    this.tell('clicou', '');
  }

  continue(): void {
    this.tell('selecionou', '/');
    this.navigator.navigate('healthhub/new-appointment-date');
  }

  private tell(action: 'clicou' | 'selecionou', root: '' | '/'): void {
    this.send('quantidade_agendamentos', {
      screenName: `${root}${analyticsText(this.serviceName)}/qtd_agendamentos`,
      category: 'selecao_quantidade',
      action,
      label: `seleciona_${this.getSavedAppointment().appointmentQuantity}`,
    });
  }
}

/** Step three: on which day. */
export class NewAppointmentDateControllerImpl
  extends AppointmentStepController
  implements NewAppointmentDateController
{
  getScheduleDate(): Promise<DayToSchedule[]> {
    return orSorry(this.container.inject('SchedulesRepository').getScheduleDate(this.serviceId));
  }

  setAppointmentDateSelection(scheduleDate: DayToSchedule): void {
    this.appointment.save({ scheduleDate });
    this.tell('clicou');
  }

  continue(): void {
    this.tell('selecionou');
    this.navigator.navigate('healthhub/appointment-details');
  }

  private tell(action: 'clicou' | 'selecionou'): void {
    this.send('selecao_periodo', {
      screenName: `/${this.serviceName}/escolha_data`,
      category: 'selecao_data',
      action,
      label: analyticsText(this.getSavedAppointment().scheduleDate?.date),
    });
  }
}
