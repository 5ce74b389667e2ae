import { captureException, type DIContainerImpl } from '@zq-bc/ports';
import type {
  DayToSchedule,
  HealthHubService,
  NewAppointmentDateController,
  NewAppointmentDateState,
  NewAppointmentQuantityController,
  NewAppointmentQuantityState,
  ScheduleDateSettings,
  ServiceSelectionController,
  Told,
} from '../../contracts';
import { AppointmentStepController } from './AppointmentStepController';

const nothingYet = { loading: false, errorMessage: '' };

/** Step one: which service. */
export class ServiceSelectionControllerImpl
  extends AppointmentStepController<Told>
  implements ServiceSelectionController
{
  constructor(container: DIContainerImpl) {
    super(container, nothingYet, 'schedulestepone');
  }

  async getUsername(): Promise<string> {
    const user = this.container.inject('UserRepository').getCurrentUser();
    return user.then(
      ({ name }) => name,
      error => {
        captureException(error);
        return 'Usuário';
      },
    );
  }

  getServices(category: string): Promise<readonly HealthHubService[]> {
    const services = this.container.inject('HealthHubServicesRepository').getServices(category);
    return this.publish('services', services, () => ({}));
  }

  async setService(id: string, name: string, time: string | null, value: string | null): Promise<void> {
    const repository = this.container.inject('NewAppointmentServiceSelectionRepository');
    void repository.setServiceName(name);
    void repository.setServiceTime(time);
    void repository.setServiceValue(value);
    await repository.setServiceId(id);
  }

  getServicesName(): string {
    return this.getServiceName();
  }

  continue(): void {
    this.navigator.navigate('healthhub/new-appointment-quantity');
  }

  analyticsLogEventSelect(serviceName: string): void {
    const name = this.normalize(serviceName);
    const event = { category: 'escolha_tipo', action: 'selecionou', label: `seleciona_${name}` } as const;
    this.sendEvent('seleciona_servico', `${name}/escolha_tipo`, event);
  }

  analyticsLogEventContinue(): void {
    const screenName = `/${this.normalize(this.getServiceName())}/escolha_tipo`;
    this.sendEvent('seleciona_servico', screenName, { category: 'selecao_dados', label: 'continuar' });
  }
}

/** Step two: for how many people. */
export class NewAppointmentQuantityControllerImpl
  extends AppointmentStepController<NewAppointmentQuantityState>
  implements NewAppointmentQuantityController
{
  constructor(container: DIContainerImpl) {
    super(container, { ...nothingYet, maxSlotsPerUser: 0 }, 'schedulesteptwo');
  }

  getMaxSlotsPerUser(): Promise<number> {
    const most = this.container.inject('AppointmentConfigRepository').getMaxSlotsPerUser();
    return this.publish('most', most, maxSlotsPerUser => ({ maxSlotsPerUser }));
  }

  setAppointmentQuantitySelection(quantity: number): void {
    void this.container.inject('NewAppointmentQuantitySelectionRepository').setAppointmentQuantity(quantity);
  }

  continue(): void {
    this.navigator.navigate('healthhub/new-appointment-date');
  }

  analyticsLogEventSelect(quantity: number): void {
    this.tellQuantity('', 'clicou', quantity);
  }

  analyticsLogEventContinue(): void {
    this.tellQuantity('/', 'selecionou', this.getSavedAppointment().get('appointmentQuantity'));
  }

  private tellQuantity(root: string, action: 'clicou' | 'selecionou', quantity?: number): void {
    const screenName = `${root}${this.normalize(this.getServiceName())}/qtd_agendamentos`;
    const event = { category: 'selecao_quantidade', action, label: `seleciona_${quantity}` };
    this.sendEvent('quantidade_agendamentos', screenName, event);
  }
}

/** Step three: on which day. */
export class NewAppointmentDateControllerImpl
  extends AppointmentStepController<NewAppointmentDateState>
  implements NewAppointmentDateController
{
  constructor(container: DIContainerImpl) {
    const noDays = { maxDaysToSchedule: '', latestHour: null, daysToSchedule: [] } as const;
    super(container, { loading: true, errorMessage: '', ...noDays }, 'schedulestepthree');
  }

  getScheduleDate(): Promise<ScheduleDateSettings> {
    const serviceId = this.getSavedAppointment().get('serviceId') ?? '';
    const settings = this.container.inject('HealthHubDateRepository').getScheduleDate(serviceId);
    return this.publish('days', settings, answer => answer);
  }

  setAppointmentDateSelection(day: DayToSchedule): void {
    void this.container.inject('NewAppointmentDateSelectionRepository').setScheduleDate(day);
  }

  continue(): void {
    this.navigator.navigate('healthhub/appointment-details');
  }

  analyticsLogEventSelect(day: DayToSchedule): void {
    this.tellDay('clicou', day);
  }

  analyticsLogEventContinue(): void {
    this.tellDay('selecionou', this.getSavedAppointment().get('scheduleDate'));
  }

  private tellDay(action: 'clicou' | 'selecionou', day?: DayToSchedule): void {
    const event = { category: 'selecao_data', action, label: this.normalize(day?.date) };
    this.sendEvent('selecao_periodo', `/${this.getServiceName()}/escolha_data`, event);
  }
}
