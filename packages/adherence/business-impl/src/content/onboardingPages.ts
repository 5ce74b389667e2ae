/*
 * Holds the texts of the introduction's pages and turns them into the shape the screens take. The
 * conversion runs once, when the module loads, so every reader gets the same array and shouldn't
 * change it.
 */
import type { OnboardingInformation } from '../model';

/**
 * Only what differs from page to page; the test ids are the same throughout and are added in the
 * conversion.
 */
interface Page extends Pick<OnboardingInformation, 'image' | 'title' | 'description'> {
  /** What screen readers say where it isn't the text itself. */
  titleLabel?: string;
  descriptionLabel?: string;
}

const pages: Page[] = [
  {
    image: 'BoasVindasFarmaceutico',
    title: 'Você chegou ao  \nPrograma + Sorvexa',
    titleLabel: 'Você chegou ao + Sorvexa.',
    description: 'Juntos em busca de melhores resultados para seus tratamentos',
    descriptionLabel:
      'O programa para acompanhamento de tratamentos de saúde e lembretes de recompra de medicamentos.',
  },
  {
    image: 'FarmaceuticoAtendendoCliente',
    title: 'Queremos te ajudar a criar uma rede de apoio',
    titleLabel: 'Queremos te ajudar a criar uma rede de apoio.',
    description: 'Conte com nosso time nas farmácias e entre em contato quando precisar de ajuda',
  },
  {
    image: 'AvisoParaTomarMedicamento',
    title: 'Cadastre e acompanhe \n tratamentos',
    titleLabel: 'Cadastre e acompanhe tratamentos',
    description:
      'Salve lembretes de uso e recompra e  receba avisos para comprar medicamentos da sua rede de apoio',
    descriptionLabel:
      'Salve lembretes de uso e recompra e receba avisos para comprar medicamentos da sua rede de apoio',
  },
  {
    image: 'GanheIncentivos',
    title: 'Ganhe\n Pontos Zolt',
    titleLabel: 'Ganhe Pontos Zolt',
    description:
      'Crie lembretes para recomprar seus medicamentos e acumule pontos zolt para aproveitar prêmios e descontos',
  },
  {
    image: 'ApoieECompartilhe',
    title: 'Apoie e compartilhe com outras pessoas',
    description:
      'Ajude e receba auxílio nos seus tratamentos e nos de amigos e familiares, criando uma rede de apoio',
  },
];

/** The programme's introduction, in order. */
export const onboardingPages: OnboardingInformation[] = pages.map(page => {
  // A label left out falls back to the visible text: the last page has neither label, so both are
  // read as shown. The title and description must stay ahead of the labels, because defaults are
  // evaluated from left to right. Labels matter where the text has line breaks, as in "Ganhe\n
  // Pontos Zolt".
  const { image, title, description, titleLabel = title, descriptionLabel = description } = page;
  return {
    image,
    title,
    description,
    automationProps: {
      titleTestId: 'rot_maintitle',
      descriptionTestId: 'rot_text',
      titleAccessibilityLabel: titleLabel,
      descriptionAccessibilityLabel: descriptionLabel,
    },
  };
});
