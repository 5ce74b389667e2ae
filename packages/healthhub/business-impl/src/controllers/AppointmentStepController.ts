import type { DIContainerImpl } from '@zq-bc/ports';
import type { AppointmentInProgress, HealthHubStepController, Person } from '../../contracts';
import { PublishingController } from './PublishingController';

/** Base of the controllers behind the steps of a booking. */
export abstract class AppointmentStepController<State extends object = object>
  extends PublishingController<State>
  implements HealthHubStepController
{
  constructor(
    container: DIContainerImpl,
    first: State,
    /** What analytics call the step that somebody gives up at. */
    private readonly step?: string,
  ) {
    super(container, first);
  }

  getSavedAppointment(): AppointmentInProgress {
    return this.appointment.getSavedAppointment();
  }

  getServiceName(): string {
    return this.getSavedAppointment().get('serviceName') ?? '';
  }

  cancel(): void {
    this.cancelAppointment();
  }

  analyticsLogEventCancel(): void {
    const event = { category: 'desistiu_agendamento', label: 'desistir_agendamento' };
    if (this.step) this.sendEvent('desistencia_agendamento', `/${this.step}/desistir`, event);
  }

  protected cancelAppointment(): void {
    this.navigator.navigate('healthhub/healthhub-home');
    void this.appointment.clearAppointment();
  }

  protected get appointment() {
    return this.container.inject('AppointmentRepository');
  }

  protected get navigator() {
    return this.container.inject('Navigator');
  }
}

/** Base of those that ask for somebody's data. */
export abstract class PersonStepController extends AppointmentStepController {
  /** The customer's own data */
  async getUser(): Promise<Person> {
    const { name, cpf, phoneMobile, email } = await this.container.inject('UserRepository').getCurrentUser();
    return { name, cpf, phone: phoneMobile, email };
  }

  setResponsible(infoPersonResponsible: Person): void {
    void this.container.inject('NewAppointmentPersonalDataRepository').setResponsible(infoPersonResponsible);
  }
}
