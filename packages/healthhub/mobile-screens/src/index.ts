import { addScreens, type PackageMain } from '@zq-bc/ports';

const load = () => import('./screens');
const isForCustomers = true;
const title = 'Agendamento';

const main: PackageMain = container => {
  addScreens(container, load, [['healthhub/healthhub-home', 'HomeScreen', 'Saúde', { isForCustomers }]]);
  addScreens(
    container,
    load,
    [
      ['healthhub/service-selector', 'ServiceSelectorScreen', title],
      ['healthhub/new-appointment-quantity', 'QuantityScreen', title],
      ['healthhub/new-appointment-date', 'DateScreen', title],
      ['healthhub/appointment-details', 'StoreSelectionScreen', title],
      ['healthhub/address-map', 'AddressMapScreen', 'Mapa'],
      ['healthhub/new-appointment-personal-data', 'PersonalDataScreen', title],
      ['healthhub/appointment-legal-data-form', 'LegalDataScreen', title],
      ['healthhub/privacy-warning', 'PrivacyWarningScreen', title],
      ['healthhub/appointment-summary', 'SummaryScreen', title],
    ],
    { isForCustomers, keepsInput: true, flowStart: 'ScheduleHomePage' },
  );
};

export default main;
