/*
 * Serves the booking of health services in stores: which services exist, which stores offer them,
 * which days are free, and the customer's own appointments. Store searches and the lists of
 * states, cities and districts all start from `storesWith`, so they agree on who offers a service.
 * Single and group bookings are both turned into `NewAppointment` lists and go through `save`,
 * which checks people and CPFs before `book` touches the state. Cancelling marks the record, and
 * `listUserSchedules` then lists it with the past ones.
 */
import { chance } from '../data/chance.ts';
import { digitsOf, distance, findCity } from '../data/places.ts';
import { type Store, stores } from '../data/stores.ts';
import { serviceError } from '../errors.ts';
import {
  type Appointment,
  book,
  findMainHour,
  type NewAppointment,
  toAvailableDay,
} from '../scheduling/appointments.ts';
import { addDays, daysAhead, daysToSchedule, latestHour, MOST_DAYS, slotsOn } from '../scheduling/days.ts';
import { questions } from '../scheduling/questions.ts';
import {
  categories,
  findService,
  type HealthService,
  healthServices,
  type ServiceType,
  toScheduleService,
} from '../scheduling/services.ts';
import type {
  AvailableDay,
  MutationCancelSchedulingArgs,
  MutationSaveMultiSchedulingArgs,
  MutationSaveSchedulingArgs,
  QueryListAvailableSchedulesV2Args,
  QueryListStoresByFilterArgs,
  QueryListUserSchedulesArgs,
  QueryScheduleGetAvailableDaysArgs,
  QueryScheduleGetStoresCitiesArgs,
  QueryScheduleGetStoresDistrictsArgs,
  QueryScheduleGetStoresStatesArgs,
  RegionOption,
  ScheduleBannerCard,
  ScheduleCategory,
  ScheduledService,
  ScheduleStore,
  SchedulingResult,
  UserSchedules,
} from '../schema.generated.ts';
import { normalize } from '../search/matchTerm.ts';
import { paginate } from '../search/paginate.ts';
import type { Context } from './Context.ts';
import { customerOf, requireCustomer } from './customerOf.ts';
import { matches } from './storeLocator.ts';

/**
 * Bounds a search by place alone. A search by text or among the customer's earlier stores has no
 * such limit.
 */
const KILOMETRES = 60;
const MOST_STORES = 20;
/**
 * The app learns this number through `scheduleGetMaxMulti`, and `save` enforces it, so both follow
 * this one value.
 */
const MOST_PEOPLE = 4;

/**
 * The order of the keys in `categories` is the order in which the app gets the categories and the
 * banner cards.
 */
const types = Object.keys(categories) as ServiceType[];

/**
 * A store offers a service when the number drawn for the pair lies below the service's share, so a
 * higher share means more stores. An unknown service is offered nowhere, which leaves the lists
 * built on `storesWith` empty instead of failing.
 */
const offers = ({ id }: Store, service: HealthService | undefined) =>
  service !== undefined && chance(id, service.id, 'offers') < service.share;

const storesWith = (serviceId: unknown) => stores.filter(store => offers(store, findService(serviceId)));

/** Half of the stores were typed in by hand, with commas. */
function toScheduleStore(store: Store): ScheduleStore {
  const { id, name, street, number, district, city, zipCode, latitude, longitude } = store;
  // Six decimals, with the separator chosen by the id: -23.55 becomes "-23,550000" for store 2 and
  // "-23.550000" for store 3. Whoever reads these positions has to accept both.
  const write = (degrees: number) => degrees.toFixed(6).replace('.', id % 2 === 0 ? ',' : '.');
  return {
    id: String(id),
    name,
    address: { street, number, district, city: city.name, state: city.state, zipCode },
    location: { latitude: write(latitude), longitude: write(longitude) },
    fullTime: store.fullTime,
    schedule: store.schedule,
    isStoreNotSelectable: false,
    flag_version_api: id % 3 === 0 ? '1' : '0',
  };
}

/** What was typed counts before the position, and that before the postal code. */
function findStores({ filter, token }: QueryListStoresByFilterArgs, context: Context): Store[] {
  const offered = storesWith(filter.serviceId);
  const words = normalize(filter.textStore ?? '')
    .split(' ')
    .filter(Boolean);
  // Asks for the stores where this customer has booked before, cancelled bookings included. An id
  // that isn't the customer's own gives an empty list, not an error. Text and position are left
  // aside here, and the stores keep the order of the catalogue.
  if (filter.mainID) {
    const customer = customerOf({ token }, context);
    if (customer?.user.id !== Number(filter.mainID)) return [];
    const recent = context.state.appointments.filter(({ customerId }) => customerId === customer.user.id);
    return offered.filter(({ id }) => recent.some(({ storeId }) => storeId === String(id)));
  }
  const { lat, lon, userCep } = filter;
  // Both coordinates are needed to count as a position; with one of them missing, the postal code
  // decides.
  const from = lat && lon ? { latitude: lat, longitude: lon } : findCity(userCep);
  // `sort` reorders the array it is given. That is fine here because the callers pass a fresh
  // result of `filter`; the shared `stores` must not be passed in directly. Without a place the
  // order stays as it is.
  const byDistance = (found: Store[]) =>
    from ? found.sort((one, other) => distance(from, one) - distance(from, other)) : found;
  if (words.length > 0) {
    // A text that names a city brings all of its stores that offer the service. Any other text
    // must match a store word by word. The distance then orders the result but excludes nothing.
    const city = findCity(filter.textStore);
    return byDistance(offered.filter(store => (city ? store.city === city : matches(store, words))));
  }
  // With neither text nor a known place the test fails for each store, so the answer is empty
  // rather than the whole country.
  return byDistance(offered.filter(store => from && distance(from, store) < KILOMETRES));
}

/**
 * The set drops repeated names, since many stores share a state or city, and `localeCompare` puts
 * accented names where a reader expects them.
 */
const toOptions = (values: string[]): RegionOption[] =>
  [...new Set(values)].sort((one, other) => one.localeCompare(other)).map(value => ({ label: value, value }));

/**
 * An appointment with a `mainHour` shows that as its hour and its own `hour` as
 * `scheduleHourMulti`; without one, `hour` is shown and the second field stays empty. A store or
 * service that can't be found leaves its field undefined, and the appointment is still listed.
 */
const toScheduledService = (appointment: Appointment): ScheduledService => {
  const { id, date, hour, mainHour, name, email, phoneDdd, phone } = appointment;
  const service = findService(appointment.serviceId);
  const store = stores.find(other => String(other.id) === appointment.storeId);
  return {
    id,
    serviceName: service?.name,
    scheduleDate: date,
    scheduleHour: mainHour ?? hour,
    scheduleHourMulti: mainHour && hour,
    scheduleCustomerName: name,
    scheduleCustomerEmail: email,
    scheduleCustomerPhoneDdd: phoneDdd,
    scheduleCustomerPhone: phone,
    subsidiary: store && toScheduleStore(store),
    service: service && toScheduleService(service),
  };
};

function listUserSchedules(asked: QueryListUserSchedulesArgs, context: Context): UserSchedules {
  const { user } = requireCustomer(asked, context);
  // The offset is in minutes east of UTC, and -180 stands for UTC-3 when the app sends none.
  const offset = (asked.timezoneOffset ?? -180) * 60_000;
  // `toISOString` writes UTC, so shifting the instant first yields the customer's wall clock:
  // 15:00 UTC with -180 becomes "2030-05-10 12:00". This has the shape of `date` and `hour` joined
  // by a space, which lets plain string comparison order them.
  const now = new Date(Date.now() + offset).toISOString().slice(0, 16).replace('T', ' ');
  // A cancelled appointment is never to come, so it moves to the past list even if its date lies
  // ahead.
  const isToCome = ({ isCancelled, date, hour }: Appointment) => !isCancelled && `${date} ${hour}` > now;
  // Coming appointments run from the nearest onwards, past ones from the latest backwards.
  const order = asked.futureSchedules ? 1 : -1;
  const found = context.state.appointments
    .filter(({ customerId }) => customerId === user.id)
    .filter(appointment => isToCome(appointment) === asked.futureSchedules)
    .sort((one, other) => order * `${one.date} ${one.hour}`.localeCompare(`${other.date} ${other.hour}`));
  // Without pagination a single page takes everything. The minimum of 1 keeps the window above
  // zero when nothing was found.
  const { items, pagination } = paginate(
    found,
    asked.pagination ?? { page: 0, window: Math.max(found.length, 1) },
  );
  return { scheduledServices: items.map(toScheduledService), pagination };
}

/**
 * Punctuation is dropped before the digits are counted, so a CPF passes with or without its mask.
 */
function isCpf(text: string): boolean {
  const digits = [...digitsOf(text)].map(Number);
  // Eleven equal digits would satisfy both check sums below, so they have to be refused
  // separately.
  if (digits.length !== 11 || new Set(digits).size === 1) return false;
  // The first 9 digits yield the tenth and the first 10 yield the eleventh, with weights falling
  // from `count + 1` to 2. For 111444777 the sum is 162, and 1620 % 11 gives 3; with that 3
  // appended the sum is 204, and 2040 % 11 gives 5, so the number ends in 35. The last `% 10`
  // turns a remainder of 10 into 0.
  return [9, 10].every(count => {
    const sum = digits.slice(0, count).reduce((all, digit, index) => all + digit * (count + 1 - index), 0);
    return ((sum * 10) % 11) % 10 === digits[count];
  });
}

/**
 * Refusals come back as a result with a message instead of an error. The order matters: the cheap
 * checks run first, and `book` gets the whole group in one call after they have passed. The CPFs
 * are checked here but aren't part of the appointments that the callers build.
 */
function save(appointments: NewAppointment[], cpfs: string[], context: Context): SchedulingResult {
  const refuse = (message: string) => ({ success: false, message });
  if (appointments.length === 0 || appointments.length > MOST_PEOPLE)
    return refuse(`Agende de 1 a ${MOST_PEOPLE} pessoas por vez.`);
  if (!cpfs.every(isCpf)) return refuse('Confira os CPFs informados.');
  if (!appointments.every(({ name }) => name.trim())) return refuse('Diga o nome de cada pessoa.');
  // `book` answers with the reason for a refusal; an empty answer means that the booking was made.
  const reason = book(context.state, appointments);
  return reason ? refuse(reason) : { success: true, message: 'Agendamento realizado com sucesso!' };
}

/** "(11) 98765-4321" in its two parts */
function splitPhone(phone: string | null | undefined) {
  const digits = digitsOf(phone);
  // The last four digits are cut from the end, so shorter numbers work too: "1134567890" gives
  // "11" and "3456-7890".
  return { phoneDdd: digits.slice(0, 2), phone: `${digits.slice(2, -4)}-${digits.slice(-4)}` };
}

export const schedulingQueries = {
  getFaq: () => questions,
  listServices: () => ({ services: healthServices.map(toScheduleService) }),
  scheduleGetServices: () => ({ services: healthServices.map(toScheduleService) }),
  // Inactive services are left out here, while `listServices` and `scheduleGetServices` return
  // them too. The price is written the Brazilian way: 49.9 becomes "R$ 49,90".
  scheduleGetServicesByCategories: (): ScheduleCategory[] =>
    types.map(type => ({
      type,
      name: categories[type].name,
      description: categories[type].description,
      active: 'active',
      services: healthServices
        .filter(service => service.type === type && !service.isInactive)
        .map(({ id, name, short, share, minutes, price }) => ({
          id: Number(id),
          name,
          description: short,
          disable_foreign: share < 0.4,
          time: minutes,
          formatTime: `${minutes} minutos`,
          value: price,
          formatValue: `R$ ${price.toFixed(2).replace('.', ',')}`,
        })),
    })),
  scheduleGetHomeBanner: (_asked: object, { origin }: Context): ScheduleBannerCard[] => [
    ...types.map(type => ({
      title: categories[type].name,
      description: categories[type].description,
      imageUrl: `${origin}/pictures/services/${type}.svg`,
      color: categories[type].color,
      linkTitle: 'Agendar',
      url: type,
      analyticsLabel: type,
    })),
    {
      title: 'Meus agendamentos',
      description: 'Veja, confira ou cancele o que você já marcou.',
      imageUrl: `${origin}/pictures/services/dashboard.svg`,
      color: '#E4E7EC',
      linkTitle: 'Ver agendamentos',
      url: 'dashboard',
      analyticsLabel: '',
    },
  ],
  scheduleGetFeatureFlagMulti: (_asked: object, { state }: Context) => state.settings.multiScheduling,
  scheduleGetFeatureFlagNeighborhoodSearch: (_asked: object, { state }: Context) =>
    state.settings.neighborhoodSearch,
  scheduleGetMaxMulti: () => MOST_PEOPLE,
  getMaxDaysToSchedule: () => ({ maxDaysToSchedule: MOST_DAYS, latestHour: latestHour() }),
  scheduleGetMaxDaysToSchedule: () => ({
    maxDaysToSchedule: MOST_DAYS,
    latestHour: latestHour(),
    daysToSchedule: daysToSchedule(),
  }),

  // The cut comes after the sorting, so with a known place the nearest 20 remain.
  listStoresByFilter: (asked: QueryListStoresByFilterArgs, context: Context): ScheduleStore[] =>
    findStores(asked, context).slice(0, MOST_STORES).map(toScheduleStore),
  scheduleGetStoresStates: ({ serviceId }: QueryScheduleGetStoresStatesArgs): RegionOption[] =>
    toOptions(storesWith(serviceId).map(({ city }) => city.state)),
  // Returning an empty array from `flatMap` drops the store, which filters and picks the name in
  // one pass.
  scheduleGetStoresCities: ({ serviceId, state }: QueryScheduleGetStoresCitiesArgs): RegionOption[] =>
    toOptions(storesWith(serviceId).flatMap(({ city }) => (city.state === state ? city.name : []))),
  scheduleGetStoresDistricts: ({ serviceId, state, city }: QueryScheduleGetStoresDistrictsArgs) =>
    toOptions(
      storesWith(serviceId).flatMap(store =>
        store.city.state === state && store.city.name === city ? store.district : [],
      ),
    ),

  /** Days without an hour are there too, and the last one always has some. */
  listAvailableSchedulesV2(
    { storeId }: QueryListAvailableSchedulesV2Args,
    { state }: Context,
  ): AvailableDay[] {
    const days = daysAhead();
    // If no day has a slot, the index is -1 and the slice below is empty.
    const last = days.findLastIndex(date => slotsOn(date).length > 0);
    return days.slice(0, last + 1).map(date => toAvailableDay(state, storeId, date));
  },
  /** The days after the one that was asked for come along. */
  scheduleGetAvailableDays(
    { period }: QueryScheduleGetAvailableDaysArgs,
    { state }: Context,
  ): AvailableDay[] {
    const first = period.date ?? daysAhead()[0] ?? '';
    // Three days in all: the first one and the two that follow.
    return [0, 1, 2].map(days => toAvailableDay(state, period.storeId, addDays(first, days)));
  },
  listUserSchedules,
};

export const schedulingMutations = {
  saveScheduling({ schedule, token }: MutationSaveSchedulingArgs, context: Context): SchedulingResult {
    const { user } = requireCustomer({ token }, context);
    const appointment: NewAppointment = {
      customerId: user.id,
      serviceId: String(schedule.serviceId),
      storeId: String(schedule.storeId),
      date: schedule.scheduleDate,
      hour: schedule.scheduleHour,
      name: schedule.scheduleCustomerName,
      email: schedule.scheduleCustomerEmail ?? '',
      phoneDdd: schedule.scheduleCustomerPhoneDdd ?? '',
      phone: schedule.scheduleCustomerPhone ?? '',
    };
    return save([appointment], [schedule.scheduleCustomerCpf], context);
  },

  // Makes one appointment for each entry of `schedules`, all on the same day, in the same store
  // and for the same service. The responsible person lends an e-mail and a phone to those who gave
  // none, but gets an appointment only by being listed in `schedules` too.
  saveMultiScheduling({ input, token }: MutationSaveMultiSchedulingArgs, context: Context): SchedulingResult {
    const { user } = requireCustomer({ token }, context);
    const { infoPersonResponsible: responsible, schedules, scheduleDate: date } = input;
    const appointments = schedules.map(
      ({ name, email, phone, hour: { hour } }): NewAppointment => ({
        customerId: user.id,
        serviceId: String(input.serviceId),
        storeId: String(input.storeId),
        date,
        hour,
        mainHour: findMainHour(date, hour),
        name,
        email: email ?? responsible.email ?? '',
        ...splitPhone(phone ?? responsible.phone),
      }),
    );
    // The responsible person's CPF is checked along with the others but doesn't count towards the
    // limit of people, which looks at the appointments.
    return save(
      appointments,
      [responsible, ...schedules].map(({ cpf }) => cpf),
      context,
    );
  },

  /** Cancelling twice does no harm. */
  cancelScheduling({ scheduleId, token }: MutationCancelSchedulingArgs, context: Context): SchedulingResult {
    const { user } = requireCustomer({ token }, context);
    // Another customer's appointment is treated like one that doesn't exist.
    const found = context.state.appointments.find(
      ({ id, customerId }) => id === String(scheduleId) && customerId === user.id,
    );
    if (!found) throw serviceError('Este agendamento não existe mais.');
    // The record stays in the state, so the customer still finds it among the past appointments.
    found.isCancelled = true;
    return { success: true, message: 'Agendamento cancelado.' };
  },
};
