import { addScreens, type PackageMain, type RouteName } from '@zq-bc/ports';
import type { AdherenceLink } from '@zq-bc-adherence/business-impl/contracts';

const load = () => import('./screens');
const isForCustomers = true;
const hasOwnHeader = true;

const main: PackageMain = container => {
  /** Who comes by a link and hasn't joined gets the introduction first. */
  const enter = (route: RouteName | undefined, isAwaited: () => boolean) =>
    container.inject('AdherenceController').start('deeplink', route as AdherenceLink, isAwaited);
  addScreens(
    container,
    load,
    [
      ['adherence/home-contacts', 'ContactsScreen', 'Entrar em contato'],
      [
        'adherence/onboarding-information',
        'OnboardingInformationScreen',
        '+ Sorvexa',
        { hasOwnHeader, enter: (_, isAwaited) => enter(undefined, isAwaited) },
      ],
      ['adherence/home-adherence', 'HomeAdherenceScreen', '+ Sorvexa', { hasOwnHeader }],
      ['adherence/optout', 'OptOutScreen', 'Descadastrar', { hasOwnHeader }],
      ['adherence/home-pharmaceutical-support', 'PharmaceuticalSupportScreen', 'Apoio farmacêutico'],
      ['adherence/oneclick-zolt', 'OneClickZoltScreen', 'Adicionar tratamento', { hasOwnHeader }],
      [
        'adherence/treatment-register',
        'RegisterTreatmentScreen',
        'Adicionar medicamento',
        // It tells who gets the customer's CPF and birth date.
        { hasOwnHeader, flowStart: 'adherence/oneclick-zolt' },
      ],
      [
        'adherence/register-reminder',
        'RegisterReminderScreen',
        'Cadastrar lembrete',
        { hasOwnHeader, keepsInput: true },
      ],
      ['adherence/treatment-list-adherence', 'TreatmentListAdherenceScreen', '+ Sorvexa', { hasOwnHeader }],
    ],
    { isForCustomers, enter },
  );
  addScreens(
    container,
    load,
    [
      [
        'adherence/medication-register',
        'RegisterMedicationScreen',
        'Adicionar medicamento',
        { hasOwnHeader },
      ],
      [
        'adherence/treatment-register-motive',
        'RegisterTreatmentMotiveScreen',
        'Adicionar medicamento',
        { hasOwnHeader, flowStart: 'adherence/oneclick-zolt' },
      ],
      [
        'adherence/reminder-register-details',
        'ReminderRegisterDetailsScreen',
        'Cadastrar lembrete',
        { flowStart: 'adherence/register-reminder', keepsInput: true },
      ],
      [
        'adherence/edit-reminder',
        'EditReminderScreen',
        'Editar lembrete',
        { hasOwnHeader, keepsInput: true },
      ],
      ['adherence/treatment-detail', 'TreatmentDetailScreen', 'Detalhes do tratamento'],
      ['adherence/change-treatment-reason', 'ChangeTreatmentReasonScreen', 'Alterar motivo do tratamento'],
    ],
    { isForCustomers, flowStart: 'adherence/home-adherence' },
  );
  addScreens(
    container,
    load,
    [
      ['adherence/adherence-terms', 'AdherenceTermsScreen', 'Regulamento', { hasOwnHeader }],
      // It finds out by itself who comes.
      ['adherence/caregiver-adherence-redirect', 'CaregiverAdherenceRedirectScreen', '+ Sorvexa'],
    ],
    { isForCustomers },
  );
  // Who looks after whose medicines.
  addScreens(
    container,
    load,
    [
      ['adherence/patient-list-adherence', 'PatientListAdherenceScreen', '+ Sorvexa'],
      ['adherence/caregiver-list-adherence', 'CaregiversListAdherenceScreen', '+ Sorvexa'],
      ['adherence/otp-support', 'OtpSupportScreen', '+ Sorvexa'],
    ],
    { isForCustomers, hasOwnHeader, enter },
  );
  addScreens(
    container,
    load,
    [
      ['adherence/caregiver-details-adherence', 'CaregiverDetailsAdherenceScreen', 'Cuidador'],
      ['adherence/patient-details-adherence', 'PatientDetailsAdherenceScreen', 'Paciente'],
    ],
    { isForCustomers, hasOwnHeader, flowStart: 'adherence/home-adherence' },
  );
  addScreens(
    container,
    load,
    [
      ['adherence/caregiver-register-adherence', 'CaregiverRegisterAdherenceScreen', 'Convidar cuidador'],
      ['adherence/caregiver-edit-adherence', 'CaregiverEditAdherenceScreen', 'Editar cuidador'],
      [
        'adherence/schedule-rebuy-register-adherence',
        'ScheduleRebuyRegisterAdherenceScreen',
        'Lembrete de recompra',
      ],
    ],
    { isForCustomers, hasOwnHeader, keepsInput: true, flowStart: 'adherence/home-adherence' },
  );
};

export default main;
