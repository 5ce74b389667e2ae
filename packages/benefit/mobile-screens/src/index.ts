import { addScreens, type PackageMain } from '@zq-bc/ports';
import {
  activateContent,
  detailContent,
  disableContent,
  homeContent,
  onboardingContent,
} from './contentFactories';

const load = () => import('./screens');
const isForCustomers = true;
const hasOwnHeader = true;
const flowStart = 'benefit/home';

const main: PackageMain = container => {
  container
    .single('BenefitHomeContentFactory', () => homeContent)
    .single('BenefitDetailContentFactory', () => detailContent(container.inject('BenefitNavigation')))
    .single('BenefitActivateContentFactory', () => activateContent)
    .single('BenefitDisableContentFactory', () => disableContent)
    .single('BenefitOnboardingContentFactory', () => onboardingContent);

  addScreens(
    container,
    load,
    [
      ['benefit/home', 'BenefitHomeScreen', 'Meus benefícios'],
      ['benefit/faq', 'BenefitFaqScreen', 'Ajuda'],
      ['benefit/detail', 'BenefitDetailScreen', 'Detalhes do benefício', { flowStart }],
      ['benefit/onboarding', 'BenefitOnboardingScreen', 'Conheça seus benefícios'],
    ],
    { isForCustomers, hasOwnHeader },
  );
  addScreens(
    container,
    load,
    [
      ['benefit/activate', 'BenefitActivateScreen', 'Meus benefícios'],
      ['benefit/disable', 'BenefitDisableScreen', 'Meus benefícios'],
      ['benefit/genericerror', 'BenefitGenericErrorScreen', 'Meus benefícios'],
    ],
    { isForCustomers, hasOwnHeader, flowStart },
  );
};

export default main;
