import type {
  AppointmentRepository,
  DayToSchedule,
  HealthHubStore,
  NewAppointmentDateSelectionRepository,
  NewAppointmentPersonalDataRepository,
  NewAppointmentQuantitySelectionRepository,
  NewAppointmentServiceSelectionRepository,
  NewAppointmentStoreSelectionRepository,
  Person,
  ScheduledPerson,
} from '../../contracts';

/** Base of what writes down what a step of the booking has chosen. */
abstract class StepRepository {
  constructor(protected readonly appointment: AppointmentRepository) {}
}

export class NewAppointmentServiceSelectionRepositoryImpl
  extends StepRepository
  implements NewAppointmentServiceSelectionRepository
{
  setServiceName(name: string): Promise<void> {
    return this.appointment.setValue('serviceName', name);
  }

  setServiceId(id: string): Promise<void> {
    return this.appointment.setValue('serviceId', id);
  }

  setServiceValue(value: string | null): Promise<void> {
    return this.appointment.setValue('serviceValue', value);
  }

  setServiceTime(time: string | null): Promise<void> {
    return this.appointment.setValue('serviceTime', time);
  }
}

export class NewAppointmentQuantitySelectionRepositoryImpl
  extends StepRepository
  implements NewAppointmentQuantitySelectionRepository
{
  setAppointmentQuantity(quantity: number): Promise<void> {
    return this.appointment.setValue('appointmentQuantity', quantity);
  }
}

export class NewAppointmentDateSelectionRepositoryImpl
  extends StepRepository
  implements NewAppointmentDateSelectionRepository
{
  setScheduleDate(day: DayToSchedule): Promise<void> {
    return this.appointment.setValue('scheduleDate', day);
  }
}

export class NewAppointmentStoreSelectionRepositoryImpl
  extends StepRepository
  implements NewAppointmentStoreSelectionRepository
{
  setStoreSelection(store: HealthHubStore): Promise<void> {
    return this.appointment.setStore(store);
  }
}

export class NewAppointmentPersonalDataRepositoryImpl
  extends StepRepository
  implements NewAppointmentPersonalDataRepository
{
  setSchedules(schedules: readonly ScheduledPerson[]): Promise<void> {
    return this.appointment.setValue('schedules', schedules);
  }

  setResponsible(infoPersonResponsible: Person): Promise<void> {
    return this.appointment.setValue('infoPersonResponsible', infoPersonResponsible);
  }
}
