import { Localized } from '~/app/core/texts';

export interface InformationSheet {
  about: 'programme' | 'points' | 'exchange';
  title: string;
  description: string;
  buttonText: string;
  /** Of the partners. */
  images: string[];
  icon: string;
  testId: string;
}

const partners = ['calmiQuorZolt', 'calmiTovZolt', 'casteli', 'pomarDoce', 'ultri', 'tellmark'];

/** What the tiles at the top explain, from left to right. */
export function getInformationSheets(): InformationSheet[] {
  const { modal } = Localized.strings.zolt.home;
  const ids = Localized.strings.automationTestId.zolt;
  return [
    {
      about: 'programme',
      title: 'O programa',
      description: modal.programa.description,
      buttonText: 'Entendi',
      images: [],
      icon: 'icon.custom.zolt.messageBubbleQuestion',
      testId: ids.buttonProgram,
    },
    {
      about: 'points',
      title: 'O que é zolt',
      description: modal.description,
      buttonText: 'Entendi',
      images: partners.map(name => `icon.custom.zolt.${name}`),
      icon: 'icon.custom.zolt.countSticks',
      testId: ids.buttonWhatIsZolt,
    },
    {
      about: 'exchange',
      title: 'Juntar e trocar',
      description: modal.change.description,
      buttonText: 'Ver catálogo',
      images: [],
      icon: 'icon.custom.zolt.giftStamp',
      testId: ids.buttonGatherAndChange,
    },
  ];
}
