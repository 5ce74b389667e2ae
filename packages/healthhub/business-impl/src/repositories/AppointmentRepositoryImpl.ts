import { CustomerError } from '@zq-bc/ports';
import type { AppointmentRepository, HealthHubAppointment, SavedAppointment } from '../../contracts';
import type { Endpoints, MultiSchedulingInput, Operations } from '../../endpoints.generated';
import { hourOf, isBooked } from '../../rules';
import { toStore } from './toStore';

type Booking =
  Endpoints['Appointment.getAppointments']['data']['listUserSchedules']['scheduledServices'][number];

const toAppointment = (booking: Booking): HealthHubAppointment => ({
  id: booking.id,
  serviceName: booking.serviceName ?? '',
  scheduleDate: booking.scheduleDate,
  scheduleHour: hourOf(booking),
  scheduleCustomerName: booking.scheduleCustomerName ?? '',
  phone: [booking.scheduleCustomerPhoneDdd, booking.scheduleCustomerPhone].filter(Boolean).join(' '),
  email: booking.scheduleCustomerEmail ?? '',
  store: booking.subsidiary ? toStore(booking.subsidiary) : undefined,
});

function toInput(saved: Partial<SavedAppointment>): MultiSchedulingInput {
  const { service, scheduleDate, store, schedules, infoPersonResponsible } = saved;
  if (!service || !scheduleDate || !store || !schedules || !infoPersonResponsible)
    throw new CustomerError('Faltam dados do agendamento. Comece de novo.');
  return {
    infoPersonResponsible,
    schedules: schedules.map(({ name, cpf, email, phone, hour, mainHour }) => ({
      ...{ name, cpf, email, phone },
      hour: { mainHour, hour },
    })),
    scheduleDate: scheduleDate.date,
    serviceId: service.id,
    storeId: store.id,
  };
}

/** The customer's bookings, and the one that is being made */
export class AppointmentRepositoryImpl implements AppointmentRepository {
  private saved: Partial<SavedAppointment> = {};
  /** Ends with the answer to the last booking, whatever it says. */
  private booking: Promise<unknown> = Promise.resolve();

  constructor(private readonly operations: Operations) {}

  getSavedAppointment(): Partial<SavedAppointment> {
    return this.saved;
  }

  save(values: Partial<SavedAppointment>): void {
    this.saved = { ...this.saved, ...values };
  }

  clearAppointment(): void {
    this.saved = {};
  }

  saveApointment(): Promise<void> {
    const booking = this.book();
    this.booking = booking.catch(() => {});
    return booking;
  }

  /** Whoever has left while a booking was being made finds here how it ended. */
  async getAppointments(): Promise<HealthHubAppointment[]> {
    await this.booking;
    return (await this.read(true)).map(toAppointment);
  }

  async getPastAppointment(): Promise<HealthHubAppointment[]> {
    return (await this.read(false)).map(toAppointment);
  }

  async cancelAppointment(scheduleId: string): Promise<string> {
    const answer = await this.operations.change('Appointment.cancelAppointment', { scheduleId }, 'repeat');
    const { success, message } = answer.cancelScheduling ?? {};
    if (!success) throw new CustomerError(message || 'Não foi possível cancelar o agendamento.');
    return message || 'Agendamento cancelado.';
  }

  private async book(): Promise<void> {
    const input = toInput(this.saved);
    const find = async () => {
      const isMade = await this.isMade(input);
      return isMade ? { saveMultiScheduling: { success: true, message: null } } : undefined;
    };
    const answer = await this.operations.change('Appointment.saveAppointment', { input }, find);
    const { success, message } = answer.saveMultiScheduling ?? {};
    // Phones send by themselves once more what got no answer; then the hours are taken by this very booking.
    // biome-ignore lint/plugin: then the refusal is told
    if (success || (await find().catch(() => undefined))) return;
    throw new CustomerError(message || 'Não foi possível concluir o agendamento. Tente novamente.');
  }

  private async read(futureSchedules: boolean): Promise<Booking[]> {
    const timezoneOffset = -new Date().getTimezoneOffset();
    const answer = await this.operations.run('Appointment.getAppointments', {
      futureSchedules,
      timezoneOffset,
    });
    return answer.listUserSchedules.scheduledServices;
  }

  private async isMade(input: MultiSchedulingInput): Promise<boolean> {
    const { serviceId, storeId, scheduleDate: date, schedules } = input;
    const people = schedules.map(({ name, hour }) => ({ name, hour: hour.hour }));
    return isBooked({ serviceId, storeId, date, people }, await this.read(true));
  }
}
