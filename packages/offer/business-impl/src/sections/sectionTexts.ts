/** The back end's titles of its sections, and what customers read instead. */
const sections = {
  'Ofertas personalizadas': { title: 'Pra você', label: 'pra_voce' },
  'Em destaque': { title: 'Super ofertas', label: 'super_ofertas' },
  'O que você pode gostar': { title: 'Sugestões pra você', label: 'sugestoes_pra_voce' },
};

const subtitles = {
  forYou: 'Escolhidas pelo seu jeito de comprar',
  superOffers: 'Os maiores descontos da semana',
  suggestionsForYouDH: 'Descontos que combinam com você',
  suggestionsForYouDontDH: 'Produtos que você pode gostar',
  suggestionsForYouBlock: 'Feitas sob medida, com a sua autorização',
};

/** A section that isn't known here keeps its own title. */
export const formatTitle = (title: string): string =>
  sections[title as keyof typeof sections]?.title ?? title;

export function formatLabel(title: string): string {
  const known = Object.values(sections).find(section => section.title === title);
  const plain = () => title.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
  return known?.label ?? plain().toLowerCase().replaceAll(' ', '_');
}

/** `variant` 1: the customer's own offers come first. */
export function formatSubtitle(title: string, agreement: boolean, variant: number): string {
  switch (title) {
    case 'Ofertas personalizadas':
      return subtitles.forYou;
    case 'Em destaque':
      return subtitles.superOffers;
    case 'O que você pode gostar':
      if (!agreement) return subtitles.suggestionsForYouBlock;
      return variant === 1 ? subtitles.suggestionsForYouDontDH : subtitles.suggestionsForYouDH;
    default:
      return '';
  }
}
