import type { DIContainerImpl } from '@zq-bc/ports';
import type {
  HealthHubAppointment,
  HealthHubCategory,
  HealthHubHomeController,
  HealthHubService,
  HealthHubStore,
  ScheduleServiceState,
  SelectedAppointment,
} from '../../contracts';
import { toStore } from '../repositories/toStore';
import { orSorry } from './orSorry';
import { PublishingController } from './PublishingController';

const ROOT = '/central_agendamento';
const listName = (isPast: boolean) => (isPast ? 'anteriores' : 'agendados');

const DURATION = 'Duração em torno de 20 minutos';

const noSelection: SelectedAppointment = {
  id: '',
  user: [],
  responsable: { name: '', phone: '', email: '' },
  other: { date: '', type: '', duration: DURATION, price: null },
};

/** The customer's bookings, and all that can be booked. */
export class HealthHubHomeControllerImpl
  extends PublishingController<ScheduleServiceState>
  implements HealthHubHomeController
{
  constructor(container: DIContainerImpl) {
    super(container, {
      loading: false,
      pastSchedules: [],
      futureSchedules: [],
      selectedAppoitment: noSelection,
      errorMessage: '',
      successMessage: '',
    });
  }

  getCategories(): Promise<readonly HealthHubCategory[]> {
    return orSorry(this.container.inject('HealthHubCategoryRepository').getCategories());
  }

  getServices(type: string): Promise<readonly HealthHubService[]> {
    return orSorry(this.container.inject('HealthHubServicesRepository').getServices(type));
  }

  getAppointments(): Promise<readonly HealthHubAppointment[]> {
    const appointments = this.container.inject('AppointmentRepository').getAppointments();
    return this.publish('future', appointments, futureSchedules => ({ futureSchedules }));
  }

  getPastAppointments(): Promise<readonly HealthHubAppointment[]> {
    const appointments = this.container.inject('AppointmentRepository').getPastAppointment();
    return this.publish('past', appointments, pastSchedules => ({ pastSchedules }));
  }

  async cancelAppointment(scheduleId: string): Promise<string> {
    const cancelled = this.container.inject('AppointmentRepository').cancelAppointment(scheduleId);
    const successMessage = await this.publish('cancellation', cancelled, () => ({}));
    const isOther = ({ id }: HealthHubAppointment) => id !== scheduleId;
    // Also when the list can't be had anew
    await this.getAppointments().catch(() => {});
    const futureSchedules = this.getState().futureSchedules.filter(isOther);
    this.tell(false, { futureSchedules, successMessage });
    return successMessage;
  }

  selectAppointment(id: string, isPast: boolean): void {
    const { pastSchedules, futureSchedules } = this.getState();
    const found = (isPast ? pastSchedules : futureSchedules).find(appointment => appointment.id === id);
    this.tell(false, { selectedAppoitment: found ? this.selectedAppoitmentMapper(found) : noSelection });
  }

  selectedAppoitmentMapper(appointment: HealthHubAppointment): SelectedAppointment {
    const { id, scheduleCustomerPhoneDdd: ddd, scheduleCustomerPhone: phone, subsidiary } = appointment;
    const name = appointment.scheduleCustomerName ?? '';
    return {
      id,
      user: [{ name, hour: appointment.scheduleHour }],
      responsable: {
        name,
        phone: phone ? `${ddd ?? ''} ${phone}`.trim() : '',
        email: appointment.scheduleCustomerEmail ?? '',
      },
      other: {
        date: appointment.scheduleDate,
        type: appointment.serviceName ?? '',
        duration: DURATION,
        price: null,
      },
      store: subsidiary ? toStore(subsidiary) : undefined,
    };
  }

  goToServiceSelectorScreen(category: string, categoryName: string): void {
    void this.container.inject('AppointmentRepository').clearAppointment();
    this.container.inject('Navigator').navigate('healthhub/service-selector', { category, categoryName });
  }

  goToMap(storeSelected: HealthHubStore): void {
    this.container.inject('AddressMapController').goToMap(storeSelected);
  }

  analyticsEventSelected(serviceName: string): void {
    const name = this.normalize(serviceName);
    const event = { category: 'agendamento_servico', label: `agendar_${name}` };
    this.sendEvent('agendar_servicos', `${ROOT}/${name}`, event);
  }

  analyticsEventSeeMore(isPast: boolean): void {
    const label = 'ver_detalhes';
    this.sendEvent(label, `${ROOT}/${listName(isPast)}`, { category: 'agendamento_detalhes', label });
  }

  analyticsEventAppointment(isPast: boolean): void {
    const label = listName(isPast);
    const name = `selecao_${label}`;
    this.sendEvent(name, `${ROOT}/${label}`, { category: name, label });
  }

  analyticsEventCancel(name: string): void {
    this.tellCancellation('', name);
  }

  analyticsEventGiveUpCancel(name: string): void {
    this.tellCancellation('desistiu_', name);
  }

  analyticsEventCancelConfirmation(name: string): void {
    this.tellCancellation('confirmou_', name);
  }

  private tellCancellation(stage: '' | 'desistiu_' | 'confirmou_', name: string): void {
    const category = 'cancelar_agendamento';
    this.sendEvent(`${stage}${category}`, ROOT, { category, label: this.normalize(name) });
  }
}
