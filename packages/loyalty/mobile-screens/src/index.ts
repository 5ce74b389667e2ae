/*
 * Registers the loyalty routes in two groups, of which only the second carries `isForCustomers`.
 * All routes share one lazy loader, so the screens' module is not imported along with this one.
 */
import { addScreens, type PackageMain } from '@zq-bc/ports';

/**
 * The second item of each entry below has to be the name of an export of this module.
 */
const load = () => import('./screens');
const isForCustomers = true;

const main: PackageMain = container => {
  addScreens(container, load, [
    ['loyalty/regulation', 'RegulationScreen', 'Regulamento'],
    ['loyalty/contact', 'ContactScreen', 'Fale com a gente'],
  ]);
  addScreens(
    container,
    load,
    [
      ['loyalty/oneclick', 'OneClickScreen', 'Programa Zolt'],
      [
        'loyalty/oneclick-feedback',
        'OneClickFeedbackScreen',
        'Programa Zolt',
        { flowStart: 'loyalty/oneclick' },
      ],
      ['loyalty/old-register', 'OldRegisterScreen', 'Programa Zolt', { flowStart: 'loyalty/oneclick' }],
      ['loyalty/home', 'HomeScreen', 'Meus pontos Zolt'],
      ['loyalty/faq', 'FaqScreen', 'Perguntas frequentes'],
      ['loyalty/faq-details', 'FaqDetailsScreen', 'Perguntas frequentes', { flowStart: 'loyalty/faq' }],
    ],
    { isForCustomers },
  );
};

export default main;
