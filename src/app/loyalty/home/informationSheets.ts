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
      buttonText: Localized.strings.general.understood,
      images: [],
      icon: 'icon.custom.zolt.messageBubbleQuestion',
      testId: ids.buttonProgram,
    },
    {
      about: 'points',
      title: Localized.strings.zolt.home.modal.what,
      description: modal.description,
      buttonText: Localized.strings.general.understood,
      images: partners.map(name => `icon.custom.zolt.${name}`),
      icon: 'icon.custom.zolt.countSticks',
      testId: ids.buttonWhatIsZolt,
    },
    {
      about: 'exchange',
      title: Localized.strings.zolt.home.modal.collect,
      description: modal.change.description,
      buttonText: Localized.strings.zolt.home.modal.catalogue,
      images: [],
      icon: 'icon.custom.zolt.giftStamp',
      testId: ids.buttonGatherAndChange,
    },
  ];
}
