/*
 * Describes the sheets behind the tiles at the top of the page: texts, icon, test id and partner
 * pictures for each. The list is built at each call, so it takes the texts as they are at that
 * moment, and its order is the order of the tiles.
 */
import { Localized } from '~/app/core/texts';

export interface InformationSheet {
  /**
   * Also the key by which `homeEvents.sheetOpened` finds the event to send.
   */
  about: 'programme' | 'points' | 'exchange';
  title: string;
  description: string;
  buttonText: string;
  /** Of the partners. */
  images: string[];
  /**
   * Of the tile.
   */
  icon: string;
  testId: string;
}

/**
 * The last part of each icon's name. The sheet about points puts "icon.custom.zolt." before it,
 * and the other two show no partners.
 */
const partners = ['calmiQuorZolt', 'calmiTovZolt', 'casteli', 'pomarDoce', 'ultri', 'tellmark'];

/** What the tiles at the top explain, from left to right. */
export function getInformationSheets(): InformationSheet[] {
  const { modal } = Localized.strings.zolt.home;
  const ids = Localized.strings.automationTestId.zolt;
  return [
    {
      about: 'programme',
      title: modal.programa.title,
      description: modal.programa.description,
      buttonText: Localized.strings.general.understood,
      images: [],
      icon: 'icon.custom.zolt.messageBubbleQuestion',
      testId: ids.buttonProgram,
    },
    {
      about: 'points',
      title: modal.what,
      description: modal.description,
      buttonText: Localized.strings.general.understood,
      images: partners.map(name => `icon.custom.zolt.${name}`),
      icon: 'icon.custom.zolt.countSticks',
      testId: ids.buttonWhatIsZolt,
    },
    {
      about: 'exchange',
      title: modal.collect,
      description: modal.change.description,
      buttonText: modal.catalogue,
      images: [],
      icon: 'icon.custom.zolt.giftStamp',
      testId: ids.buttonGatherAndChange,
    },
  ];
}
