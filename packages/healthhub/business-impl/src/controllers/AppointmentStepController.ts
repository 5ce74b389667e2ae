import type { DIContainerImpl } from '@zq-bc/ports';
import type { HealthHubStepController, Person, SavedAppointment } from '../../contracts';

export interface HealthHubEvent {
  screenName: string;
  category: string;
  action?: 'clicou' | 'selecionou';
  label: string;
}

export function sendEvent(container: DIContainerImpl, name: string, event: HealthHubEvent): void {
  const { screenName, category, action = 'clicou', label } = event;
  const params = { screenName, eventCategory: category, eventAction: action, eventLabel: label };
  void container.inject('Analytics').logEvent(name, params);
}

/** Base of the controllers behind the steps of a booking. */
export abstract class AppointmentStepController implements HealthHubStepController {
  constructor(
    protected readonly container: DIContainerImpl,
    /** What analytics call the step that somebody gives up at. */
    private readonly step?: string,
  ) {}

  getSavedAppointment(): Partial<SavedAppointment> {
    return this.appointment.getSavedAppointment();
  }

  /** Gives the booking up. */
  cancel(): void {
    const label = 'desistir_agendamento';
    const screenName = `/${this.step}/desistir`;
    if (this.step)
      this.send('desistencia_agendamento', { screenName, category: 'desistiu_agendamento', label });
    this.navigator.navigate('healthhub/healthhub-home');
    this.appointment.clearAppointment();
  }

  protected get appointment() {
    return this.container.inject('AppointmentRepository');
  }

  protected get navigator() {
    return this.container.inject('Navigator');
  }

  protected get serviceName(): string {
    return this.getSavedAppointment().service?.name ?? '';
  }

  protected get serviceId(): string {
    return this.getSavedAppointment().service?.id ?? '';
  }

  protected send(name: string, event: HealthHubEvent): void {
    sendEvent(this.container, name, event);
  }
}

/** Base of those that ask for somebody's data. */
export abstract class PersonStepController extends AppointmentStepController {
  /** The customer's own data */
  async getUser(): Promise<Person> {
    const { name, cpf, phoneMobile, email } = await this.container.inject('UserRepository').getCurrentUser();
    return { name, cpf, phone: phoneMobile, email };
  }
}
