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

export type CancelHealthHubAppointmentMutationVariables = Exact<{
  scheduleId: string | number;
  token?: string | null | undefined;
}>;


export type CancelHealthHubAppointmentMutation = { cancelScheduling: { success: boolean, message: string | null } | null };

export type HealthHubAppointmentsQueryVariables = Exact<{
  timezoneOffset: number;
  token?: string | null | undefined;
}>;


export type HealthHubAppointmentsQuery = { listUserSchedules: HealthHubBookingsFragment };

export type PastHealthHubAppointmentsQueryVariables = Exact<{
  timezoneOffset: number;
  token?: string | null | undefined;
}>;


export type PastHealthHubAppointmentsQuery = { listUserSchedules: HealthHubBookingsFragment };

export type SaveHealthHubAppointmentMutationVariables = Exact<{
  input: MultiSchedulingInput;
  token?: string | null | undefined;
}>;


export type SaveHealthHubAppointmentMutation = { saveMultiScheduling: { success: boolean, message: string | null } | null };

export type HealthHubMaxSlotsQueryVariables = Exact<{ [key: string]: never; }>;


export type HealthHubMaxSlotsQuery = { scheduleGetMaxMulti: number };

export type HealthHubBookingsFragment = { scheduledServices: Array<{ id: string, serviceName: string | null, scheduleDate: string, scheduleHour: string, scheduleHourMulti: string | null, scheduleCustomerName: string | null, scheduleCustomerPhoneDdd: string | null, scheduleCustomerPhone: string | null, scheduleCustomerEmail: string | null, subsidiary: HealthHubSubsidiaryFragment | null, service: { id: string } | null }> };

export type HealthHubCategoriesQueryVariables = Exact<{ [key: string]: never; }>;


export type HealthHubCategoriesQuery = { scheduleGetServicesByCategories: Array<{ type: string, name: string, description: string | null, services: Array<{ id: number, name: string, description: string | null, disable_foreign: boolean | null, time: number | null, formatTime: string | null, value: number | null, formatValue: string | null }> }> };

export type HealthHubScheduleDateQueryVariables = Exact<{
  serviceId: string;
}>;


export type HealthHubScheduleDateQuery = { scheduleGetMaxDaysToSchedule: { maxDaysToSchedule: number, latestHour: { hour: number, minute: number }, daysToSchedule: Array<{ date: string, dateFormat: string, dateFormatEN: string }> } };

export type HealthHubSubsidiaryFragment = { id: string, name: string, fullTime: boolean | null, isStoreNotSelectable: boolean | null, schedule: { mondayFridayStart: string | null, mondayFridayEnd: string | null, saturdayStart: string | null, saturdayEnd: string | null, sundayStart: string | null, sundayEnd: string | null } | null, address: { street: string, number: string, district: string, city: string, state: string } | null, location: { latitude: string, longitude: string } | null };

export type HealthHubSchedulesQueryVariables = Exact<{
  date?: string | null | undefined;
  storeId: string;
  multi?: number | null | undefined;
  serviceId?: string | null | undefined;
}>;


export type HealthHubSchedulesQuery = { scheduleGetAvailableDays: Array<{ date: string, timeSchedule: Array<{ hour: string, available: boolean, mainHour: string }> | null }> };

export type HealthHubStoresByGeoLocationQueryVariables = Exact<{
  date?: string | null | undefined;
  serviceId?: string | number | null | undefined;
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  token?: string | null | undefined;
}>;


export type HealthHubStoresByGeoLocationQuery = { listStoresByFilter: Array<HealthHubSubsidiaryFragment> };

export type HealthHubStoresByMostRecentQueryVariables = Exact<{
  date?: string | null | undefined;
  serviceId?: string | number | null | undefined;
  mainID?: string | number | null | undefined;
  token?: string | null | undefined;
}>;


export type HealthHubStoresByMostRecentQuery = { listStoresByFilter: Array<HealthHubSubsidiaryFragment> };

export type HealthHubStoresByRegisteredAddressQueryVariables = Exact<{
  date?: string | null | undefined;
  serviceId?: string | number | null | undefined;
  userCep?: string | null | undefined;
  token?: string | null | undefined;
}>;


export type HealthHubStoresByRegisteredAddressQuery = { listStoresByFilter: Array<HealthHubSubsidiaryFragment> };

export type HealthHubStoresBySearchQueryVariables = Exact<{
  date?: string | null | undefined;
  serviceId?: string | number | null | undefined;
  address?: string | null | undefined;
  token?: string | null | undefined;
}>;


export type HealthHubStoresBySearchQuery = { listStoresByFilter: Array<HealthHubSubsidiaryFragment> };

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
  'Appointment.getPastAppointment': { variables: PastHealthHubAppointmentsQueryVariables; data: PastHealthHubAppointmentsQuery };
  'Appointment.saveAppointment': { variables: SaveHealthHubAppointmentMutationVariables; data: SaveHealthHubAppointmentMutation };
  'AppointmentConfigRepository.getMaxSlotsPerUser': { variables: HealthHubMaxSlotsQueryVariables; data: HealthHubMaxSlotsQuery };
  'HealthHubCategoryRepository.getCategories': { variables: HealthHubCategoriesQueryVariables; data: HealthHubCategoriesQuery };
  'HealthHubDateRepository.getScheduleDate': { variables: HealthHubScheduleDateQueryVariables; data: HealthHubScheduleDateQuery };
  'SchedulesRepository.getSchedules': { variables: HealthHubSchedulesQueryVariables; data: HealthHubSchedulesQuery };
  'StoreSearchRepository.getStoresByGeoLocation': { variables: HealthHubStoresByGeoLocationQueryVariables; data: HealthHubStoresByGeoLocationQuery };
  'StoreSearchRepository.getStoresByMostRecent': { variables: HealthHubStoresByMostRecentQueryVariables; data: HealthHubStoresByMostRecentQuery };
  'StoreSearchRepository.getStoresByRegisteredAddress': { variables: HealthHubStoresByRegisteredAddressQueryVariables; data: HealthHubStoresByRegisteredAddressQuery };
  'StoreSearchRepository.getStoresBySearch': { variables: HealthHubStoresBySearchQueryVariables; data: HealthHubStoresBySearchQuery };
  'StoreSearchRepository.scheduleGetStoresCities': { variables: HealthHubStoresCitiesQueryVariables; data: HealthHubStoresCitiesQuery };
  'StoreSearchRepository.scheduleGetStoresDistricts': { variables: HealthHubStoresDistrictsQueryVariables; data: HealthHubStoresDistrictsQuery };
  'StoreSearchRepository.scheduleGetStoresStates': { variables: HealthHubStoresStatesQueryVariables; data: HealthHubStoresStatesQuery };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'Appointment.cancelAppointment': "mutation CancelHealthHubAppointment($scheduleId:ID!$token:String){cancelScheduling(scheduleId:$scheduleId token:$token){success message}}",
  'Appointment.getAppointments': "query HealthHubAppointments($timezoneOffset:Int!$token:String){listUserSchedules(token:$token futureSchedules:true timezoneOffset:$timezoneOffset){...HealthHubBookings}}fragment HealthHubBookings on UserSchedules{scheduledServices{id serviceName scheduleDate scheduleHour scheduleHourMulti scheduleCustomerName scheduleCustomerPhoneDdd scheduleCustomerPhone scheduleCustomerEmail subsidiary{...HealthHubSubsidiary}service{id}}}fragment HealthHubSubsidiary on ScheduleStore{id name fullTime schedule{mondayFridayStart mondayFridayEnd saturdayStart saturdayEnd sundayStart sundayEnd}isStoreNotSelectable address{street number district city state}location{latitude longitude}}",
  'Appointment.getPastAppointment': "query PastHealthHubAppointments($timezoneOffset:Int!$token:String){listUserSchedules(token:$token futureSchedules:false timezoneOffset:$timezoneOffset){...HealthHubBookings}}fragment HealthHubBookings on UserSchedules{scheduledServices{id serviceName scheduleDate scheduleHour scheduleHourMulti scheduleCustomerName scheduleCustomerPhoneDdd scheduleCustomerPhone scheduleCustomerEmail subsidiary{...HealthHubSubsidiary}service{id}}}fragment HealthHubSubsidiary on ScheduleStore{id name fullTime schedule{mondayFridayStart mondayFridayEnd saturdayStart saturdayEnd sundayStart sundayEnd}isStoreNotSelectable address{street number district city state}location{latitude longitude}}",
  'Appointment.saveAppointment': "mutation SaveHealthHubAppointment($input:MultiSchedulingInput!$token:String){saveMultiScheduling(input:$input token:$token){success message}}",
  'AppointmentConfigRepository.getMaxSlotsPerUser': "query HealthHubMaxSlots{scheduleGetMaxMulti}",
  'HealthHubCategoryRepository.getCategories': "query HealthHubCategories{scheduleGetServicesByCategories{type name description services{id name description disable_foreign time formatTime value formatValue}}}",
  'HealthHubDateRepository.getScheduleDate': "query HealthHubScheduleDate($serviceId:String!){scheduleGetMaxDaysToSchedule(serviceId:$serviceId){maxDaysToSchedule latestHour{hour minute}daysToSchedule{date dateFormat dateFormatEN}}}",
  'SchedulesRepository.getSchedules': "query HealthHubSchedules($date:String$storeId:String!$multi:Int$serviceId:String){scheduleGetAvailableDays(period:{date:$date storeId:$storeId multi:$multi serviceId:$serviceId}){date timeSchedule{hour available mainHour}}}",
  'StoreSearchRepository.getStoresByGeoLocation': "query HealthHubStoresByGeoLocation($date:String$serviceId:ID$latitude:Float$longitude:Float$token:String){listStoresByFilter(filter:{date:$date serviceId:$serviceId lat:$latitude lon:$longitude}token:$token){...HealthHubSubsidiary}}fragment HealthHubSubsidiary on ScheduleStore{id name fullTime schedule{mondayFridayStart mondayFridayEnd saturdayStart saturdayEnd sundayStart sundayEnd}isStoreNotSelectable address{street number district city state}location{latitude longitude}}",
  'StoreSearchRepository.getStoresByMostRecent': "query HealthHubStoresByMostRecent($date:String$serviceId:ID$mainID:ID$token:String){listStoresByFilter(filter:{date:$date serviceId:$serviceId mainID:$mainID}token:$token){...HealthHubSubsidiary}}fragment HealthHubSubsidiary on ScheduleStore{id name fullTime schedule{mondayFridayStart mondayFridayEnd saturdayStart saturdayEnd sundayStart sundayEnd}isStoreNotSelectable address{street number district city state}location{latitude longitude}}",
  'StoreSearchRepository.getStoresByRegisteredAddress': "query HealthHubStoresByRegisteredAddress($date:String$serviceId:ID$userCep:String$token:String){listStoresByFilter(filter:{date:$date serviceId:$serviceId userCep:$userCep}token:$token){...HealthHubSubsidiary}}fragment HealthHubSubsidiary on ScheduleStore{id name fullTime schedule{mondayFridayStart mondayFridayEnd saturdayStart saturdayEnd sundayStart sundayEnd}isStoreNotSelectable address{street number district city state}location{latitude longitude}}",
  'StoreSearchRepository.getStoresBySearch': "query HealthHubStoresBySearch($date:String$serviceId:ID$address:String$token:String){listStoresByFilter(filter:{date:$date serviceId:$serviceId textStore:$address}token:$token){...HealthHubSubsidiary}}fragment HealthHubSubsidiary on ScheduleStore{id name fullTime schedule{mondayFridayStart mondayFridayEnd saturdayStart saturdayEnd sundayStart sundayEnd}isStoreNotSelectable address{street number district city state}location{latitude longitude}}",
  'StoreSearchRepository.scheduleGetStoresCities': "query HealthHubStoresCities($serviceId:String!$state:String!){scheduleGetStoresCities(serviceId:$serviceId state:$state){label value}}",
  'StoreSearchRepository.scheduleGetStoresDistricts': "query HealthHubStoresDistricts($serviceId:String!$state:String!$city:String!){scheduleGetStoresDistricts(serviceId:$serviceId state:$state city:$city){label value}}",
  'StoreSearchRepository.scheduleGetStoresStates': "query HealthHubStoresStates($serviceId:String!){scheduleGetStoresStates(serviceId:$serviceId){label value}}",
};
