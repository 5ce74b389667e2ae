import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type MultiSchedulingInput = {
  infoPersonResponsible: ScheduleResponsibleInput;
  scheduleDate: string;
  schedules: Array<SchedulePersonInput>;
  serviceId: string | number;
  storeId: string | number;
};

export type SchedulePeriodInput = {
  date?: string | null | undefined;
  /** For how many people */
  multi?: number | null | undefined;
  serviceId?: string | null | undefined;
  storeId: string;
};

export type SchedulePersonHourInput = {
  hour: string;
  mainHour?: string | null | undefined;
};

export type SchedulePersonInput = {
  cpf: string;
  email?: string | null | undefined;
  hour: SchedulePersonHourInput;
  name: string;
  phone?: string | null | undefined;
};

export type ScheduleResponsibleInput = {
  cpf: string;
  email?: string | null | undefined;
  name: string;
  phone?: string | null | undefined;
};

/** By text, by position, by postal code, or the customer's own recent ones */
export type ScheduleStoresInput = {
  date?: string | null | undefined;
  lat?: number | null | undefined;
  lon?: number | null | undefined;
  /** The customer whose recent stores are wanted; only their own are told */
  mainID?: string | number | null | undefined;
  serviceId?: string | number | null | undefined;
  textStore?: string | null | undefined;
  userCep?: string | null | undefined;
};

export type CancelHealthHubAppointmentMutationVariables = Exact<{
  scheduleId: string | number;
  token?: string | null | undefined;
}>;


export type CancelHealthHubAppointmentMutation = { cancelScheduling: { success: boolean, message: string | null } | null };

export type HealthHubAppointmentsQueryVariables = Exact<{
  futureSchedules: boolean;
  timezoneOffset: number;
  token?: string | null | undefined;
}>;


export type HealthHubAppointmentsQuery = { listUserSchedules: { scheduledServices: Array<{ id: string, serviceName: string | null, scheduleDate: string, scheduleHour: string, scheduleHourMulti: string | null, scheduleCustomerName: string | null, scheduleCustomerPhoneDdd: string | null, scheduleCustomerPhone: string | null, scheduleCustomerEmail: string | null, subsidiary: { id: string, name: string, address: { street: string, number: string, district: string } | null, location: { latitude: string, longitude: string } | null } | null, service: { id: string } | null }> } };

export type SaveHealthHubAppointmentMutationVariables = Exact<{
  input: MultiSchedulingInput;
  token?: string | null | undefined;
}>;


export type SaveHealthHubAppointmentMutation = { saveMultiScheduling: { success: boolean, message: string | null } | null };

export type HealthHubCategoriesQueryVariables = Exact<{ [key: string]: never; }>;


export type HealthHubCategoriesQuery = { scheduleGetServicesByCategories: Array<{ type: string, name: string, description: string | null, services: Array<{ id: number, name: string, description: string | null, disable_foreign: boolean | null, formatTime: string | null, formatValue: string | null }> }> };

export type HealthHubMaxSlotsQueryVariables = Exact<{ [key: string]: never; }>;


export type HealthHubMaxSlotsQuery = { scheduleGetMaxMulti: number };

export type HealthHubScheduleDateQueryVariables = Exact<{
  serviceId: string;
}>;


export type HealthHubScheduleDateQuery = { scheduleGetMaxDaysToSchedule: { daysToSchedule: Array<{ date: string, dateFormat: string }> } };

export type HealthHubSchedulesQueryVariables = Exact<{
  period: SchedulePeriodInput;
}>;


export type HealthHubSchedulesQuery = { scheduleGetAvailableDays: Array<{ date: string, timeSchedule: Array<{ hour: string, available: boolean, mainHour: string }> | null }> };

export type HealthHubStoresQueryVariables = Exact<{
  filter: ScheduleStoresInput;
  token?: string | null | undefined;
}>;


export type HealthHubStoresQuery = { listStoresByFilter: Array<{ id: string, name: string, address: { street: string, number: string, district: string } | null, location: { latitude: string, longitude: string } | null }> };

export type HealthHubStoresCitiesQueryVariables = Exact<{
  serviceId: string;
  state: string;
}>;


export type HealthHubStoresCitiesQuery = { scheduleGetStoresCities: Array<{ label: string, value: string }> };

export type HealthHubStoresDistrictsQueryVariables = Exact<{
  serviceId: string;
  state: string;
  city: string;
}>;


export type HealthHubStoresDistrictsQuery = { scheduleGetStoresDistricts: Array<{ label: string, value: string }> };

export type HealthHubStoresStatesQueryVariables = Exact<{
  serviceId: string;
}>;


export type HealthHubStoresStatesQuery = { scheduleGetStoresStates: Array<{ label: string, value: string }> };

export type Endpoints = {
  'Appointment.cancelAppointment': { variables: CancelHealthHubAppointmentMutationVariables; data: CancelHealthHubAppointmentMutation };
  'Appointment.getAppointments': { variables: HealthHubAppointmentsQueryVariables; data: HealthHubAppointmentsQuery };
  'Appointment.saveAppointment': { variables: SaveHealthHubAppointmentMutationVariables; data: SaveHealthHubAppointmentMutation };
  'HealthHubCategoryRepository.getCategories': { variables: HealthHubCategoriesQueryVariables; data: HealthHubCategoriesQuery };
  'SchedulesRepository.getMaxSlotsPerUser': { variables: HealthHubMaxSlotsQueryVariables; data: HealthHubMaxSlotsQuery };
  'SchedulesRepository.getScheduleDate': { variables: HealthHubScheduleDateQueryVariables; data: HealthHubScheduleDateQuery };
  'SchedulesRepository.getSchedules': { variables: HealthHubSchedulesQueryVariables; data: HealthHubSchedulesQuery };
  'StoreSearchRepository.getStores': { variables: HealthHubStoresQueryVariables; data: HealthHubStoresQuery };
  'StoreSearchRepository.getStoresCities': { variables: HealthHubStoresCitiesQueryVariables; data: HealthHubStoresCitiesQuery };
  'StoreSearchRepository.getStoresDistricts': { variables: HealthHubStoresDistrictsQueryVariables; data: HealthHubStoresDistrictsQuery };
  'StoreSearchRepository.getStoresStates': { variables: HealthHubStoresStatesQueryVariables; data: HealthHubStoresStatesQuery };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'Appointment.cancelAppointment': "mutation CancelHealthHubAppointment($scheduleId:ID!$token:String){cancelScheduling(scheduleId:$scheduleId token:$token){success message}}",
  'Appointment.getAppointments': "query HealthHubAppointments($futureSchedules:Boolean!$timezoneOffset:Int!$token:String){listUserSchedules(token:$token futureSchedules:$futureSchedules timezoneOffset:$timezoneOffset){scheduledServices{id serviceName scheduleDate scheduleHour scheduleHourMulti scheduleCustomerName scheduleCustomerPhoneDdd scheduleCustomerPhone scheduleCustomerEmail subsidiary{id name address{street number district}location{latitude longitude}}service{id}}}}",
  'Appointment.saveAppointment': "mutation SaveHealthHubAppointment($input:MultiSchedulingInput!$token:String){saveMultiScheduling(input:$input token:$token){success message}}",
  'HealthHubCategoryRepository.getCategories': "query HealthHubCategories{scheduleGetServicesByCategories{type name description services{id name description disable_foreign formatTime formatValue}}}",
  'SchedulesRepository.getMaxSlotsPerUser': "query HealthHubMaxSlots{scheduleGetMaxMulti}",
  'SchedulesRepository.getScheduleDate': "query HealthHubScheduleDate($serviceId:String!){scheduleGetMaxDaysToSchedule(serviceId:$serviceId){daysToSchedule{date dateFormat}}}",
  'SchedulesRepository.getSchedules': "query HealthHubSchedules($period:SchedulePeriodInput!){scheduleGetAvailableDays(period:$period){date timeSchedule{hour available mainHour}}}",
  'StoreSearchRepository.getStores': "query HealthHubStores($filter:ScheduleStoresInput!$token:String){listStoresByFilter(filter:$filter token:$token){id name address{street number district}location{latitude longitude}}}",
  'StoreSearchRepository.getStoresCities': "query HealthHubStoresCities($serviceId:String!$state:String!){scheduleGetStoresCities(serviceId:$serviceId state:$state){label value}}",
  'StoreSearchRepository.getStoresDistricts': "query HealthHubStoresDistricts($serviceId:String!$state:String!$city:String!){scheduleGetStoresDistricts(serviceId:$serviceId state:$state city:$city){label value}}",
  'StoreSearchRepository.getStoresStates': "query HealthHubStoresStates($serviceId:String!){scheduleGetStoresStates(serviceId:$serviceId){label value}}",
};
