import { Localized } from '~/app/core/texts';

interface InformationSheet {
  title: string;
  description: string;
  buttonText: string;
  /** Of the partners. */
  images: string[];
  icon: string;
  testId: string;
  event: string;
  tag: string;
}

const partners = ['calmiQuorZolt', 'calmiTovZolt', 'casteli', 'pomarDoce', 'ultri', 'tellmark'];

/** What the tiles at the top explain, from left to right. */
export function getInformationSheets(): InformationSheet[] {
  const { modal } = Localized.strings.zolt.home;
  const ids = Localized.strings.automationTestId.zolt;
  return [
    {
      title: 'O programa',
      description: modal.programa.description,
      buttonText: 'Entendi',
      images: [],
      icon: 'icon.custom.zolt.messageBubbleQuestion',
      testId: ids.buttonProgram,
      event: 'visualizar_modal_programa',
      tag: 'o_programa',
    },
    {
      title: 'O que é zolt',
      description: modal.description,
      buttonText: 'Entendi',
      images: partners.map(name => `icon.custom.zolt.${name}`),
      icon: 'icon.custom.zolt.countSticks',
      testId: ids.buttonWhatIsZolt,
      event: 'visualizar_modal_zolt',
      tag: 'o_que_e_zolt',
    },
    {
      title: 'Juntar e trocar',
      description: modal.change.description,
      buttonText: 'Ver catálogo',
      images: [],
      icon: 'icon.custom.zolt.giftStamp',
      testId: ids.buttonGatherAndChange,
      event: 'visualizar_modal_juntar_trocar',
      tag: 'juntar_e_trocar',
    },
  ];
}
