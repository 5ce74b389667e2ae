import type { DIContainerImpl } from '@zq-bc/ports';
import type {
  AppointmentList,
  CancellationStage,
  HealthHubAppointment,
  HealthHubCategory,
  HealthHubHomeController,
} from '../../contracts';
import { sendEvent } from './AppointmentStepController';
import { analyticsText } from './analyticsText';
import { orSorry } from './orSorry';

const ROOT = '/central_agendamento';

/** The customer's bookings, and all that can be booked. */
export class HealthHubHomeControllerImpl implements HealthHubHomeController {
  constructor(private readonly container: DIContainerImpl) {}

  getCategories(): Promise<HealthHubCategory[]> {
    return orSorry(this.container.inject('HealthHubCategoryRepository').getCategories());
  }

  getAppointments(list: AppointmentList): Promise<HealthHubAppointment[]> {
    const repository = this.container.inject('AppointmentRepository');
    return orSorry(list === 'agendados' ? repository.getAppointments() : repository.getPastAppointment());
  }

  cancelAppointment(scheduleId: string): Promise<string> {
    return orSorry(this.container.inject('AppointmentRepository').cancelAppointment(scheduleId));
  }

  goToServiceSelectorScreen(category: string, categoryName: string): void {
    const name = analyticsText(categoryName);
    sendEvent(this.container, 'agendar_servicos', {
      screenName: `${ROOT}/${name}`,
      category: 'agendamento_servico',
      label: `agendar_${name}`,
    });
    this.container.inject('AppointmentRepository').clearAppointment();
    this.container.inject('Navigator').navigate('healthhub/service-selector', { category, categoryName });
  }

  analyticsEventSeeMore(list: AppointmentList): void {
    const label = 'ver_detalhes';
    const screenName = `${ROOT}/${list}`;
    sendEvent(this.container, label, { screenName, category: 'agendamento_detalhes', label });
  }

  analyticsEventAppointment(list: AppointmentList): void {
    const name = `selecao_${list}`;
    sendEvent(this.container, name, { screenName: `${ROOT}/${list}`, category: name, label: list });
  }

  analyticsEventCancel(serviceName: string, stage: CancellationStage): void {
    const category = 'cancelar_agendamento';
    sendEvent(this.container, `${stage}${category}`, {
      screenName: ROOT,
      category,
      label: analyticsText(serviceName),
    });
  }
}
