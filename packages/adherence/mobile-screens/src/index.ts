import { addScreens, type PackageMain } from '@zq-bc/ports';

const load = () => import('./screens');
const isForCustomers = true;
const hasOwnHeader = true;

const main: PackageMain = container => {
  addScreens(
    container,
    load,
    [
      ['adherence/home-adherence', 'HomeAdherenceScreen', '+ Sorvexa', { hasOwnHeader }],
      ['adherence/treatment-list-adherence', 'TreatmentListAdherenceScreen', '+ Sorvexa', { hasOwnHeader }],
    ],
    { isForCustomers },
  );
};

export default main;
