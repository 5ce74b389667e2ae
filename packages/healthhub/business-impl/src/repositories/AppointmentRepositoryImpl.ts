import { type CacheStore, CustomerError } from '@zq-bc/ports';
import {
  type AppointmentInProgress,
  type AppointmentRepository,
  type BookingGuard,
  type HealthHubAppointment,
  type HealthHubStore,
  hourOf,
  type SavedAppointment,
  timezoneOffset,
} from '../../contracts';
import type { MultiSchedulingInput, Operations } from '../../endpoints.generated';
import { cacheFirst } from './cacheFirst';

type Saved = Map<keyof SavedAppointment, unknown> & AppointmentInProgress;

function toInput(saved: AppointmentInProgress): MultiSchedulingInput {
  const infoPersonResponsible = saved.get('infoPersonResponsible');
  const schedules = saved.get('schedules');
  const scheduleDate = saved.get('scheduleDate');
  const serviceId = saved.get('serviceId');
  const store = saved.get('store');
  if (!serviceId || !scheduleDate || !store || !schedules || !infoPersonResponsible)
    throw new CustomerError('Faltam dados do agendamento. Comece de novo.');
  return {
    infoPersonResponsible,
    schedules: [...schedules],
    scheduleDate: scheduleDate.date,
    serviceId,
    storeId: store.id,
  };
}

const toAppointment = (booking: HealthHubAppointment): HealthHubAppointment => ({
  ...booking,
  scheduleHour: hourOf(booking),
});

export class AppointmentRepositoryImpl implements AppointmentRepository {
  private readonly saved = new Map() as Saved;
  /** Ends with the answer to the last booking, whatever it says. */
  private booking: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly operations: Operations,
    private readonly cache: CacheStore,
    private readonly guard: BookingGuard,
  ) {}

  getSavedAppointment(): AppointmentInProgress {
    return this.saved;
  }

  async setValue<Key extends keyof SavedAppointment>(key: Key, value: SavedAppointment[Key]): Promise<void> {
    this.saved.set(key, value);
  }

  setStore(store: HealthHubStore): Promise<void> {
    return this.setValue('store', store);
  }

  async clearAppointment(): Promise<void> {
    this.saved.clear();
  }

  saveApointment(): Promise<string> {
    const booking = this.book();
    this.booking = booking.catch(() => {});
    return booking;
  }

  settleAppointment(): Promise<boolean | undefined> {
    return this.guard.settle();
  }

  /** Whoever has left while a booking was being made finds here how it ended. */
  async getAppointments(): Promise<HealthHubAppointment[]> {
    await this.booking;
    return cacheFirst(this.cache, 'appointmentRepositoryAppointments', () => this.readAppointments());
  }

  getPastAppointment(): Promise<HealthHubAppointment[]> {
    return cacheFirst(this.cache, 'appointmentRepositoryPastAppointments', async () => {
      const offset = { timezoneOffset: timezoneOffset() };
      const answer = await this.operations.run('Appointment.getPastAppointment', offset);
      return answer.listUserSchedules.scheduledServices.map(toAppointment);
    });
  }

  async cancelAppointment(scheduleId: string): Promise<string> {
    const findGone = async () => {
      const isStillThere = (await this.readAppointments()).some(({ id }) => id === scheduleId);
      return isStillThere ? undefined : { cancelScheduling: { success: true, message: null } };
    };
    const answer = await this.operations.change('Appointment.cancelAppointment', { scheduleId }, findGone, {
      isNo: ({ cancelScheduling }) => !cancelScheduling?.success,
    });
    const { success, message } = answer.cancelScheduling ?? {};
    if (!success) throw new CustomerError(message || 'Não foi possível cancelar o agendamento.');
    return message || 'Agendamento cancelado.';
  }

  private async book(): Promise<string> {
    const input = toInput(this.saved);
    const { serviceId, storeId, scheduleDate: date, schedules } = input;
    const people = schedules.map(({ name, hour }) => ({ name, hour: hour.hour }));
    const { success, message } = await this.guard.book({ serviceId, storeId, date, people }, async isMade => {
      const made = { saveMultiScheduling: { success: true, message: null } };
      const find = async () => ((await isMade()) ? made : undefined);
      const answer = await this.operations.change('Appointment.saveAppointment', { input }, find);
      return answer.saveMultiScheduling;
    });
    if (!success)
      throw new CustomerError(message || 'Não foi possível concluir o agendamento. Tente novamente.');
    return message || 'Agendamento realizado com sucesso!';
  }

  private async readAppointments(): Promise<HealthHubAppointment[]> {
    const offset = { timezoneOffset: timezoneOffset() };
    const answer = await this.operations.run('Appointment.getAppointments', offset);
    return answer.listUserSchedules.scheduledServices.map(toAppointment);
  }
}
