/** The key of each partner's content, by the partner's code. */
export const contentKeys: Readonly<Record<string, string | undefined>> = {
  KX: 'ultri',
  QU: 'calmiquor',
  CT: 'calmitov',
  WQ: 'pomardoce',
  ZL: 'app',
};

/** Joined to a content key with "-", they name a document. */
export const contentPage = {
  HOME: 'home',
  PDP: 'pdp',
  EXPLORE: 'explore',
  NOT_FOUND_EXPLORE: 'not-found-explore',
  CATALOG: 'catalog',
  PROMOTIONAL_CATEGORY: 'nova-vitrine-promocional',
} as const;

const states =
  'AC Acre,AL Alagoas,AP Amapá,AM Amazonas,BA Bahia,CE Ceará,DF Distrito Federal,ES Espírito Santo,GO Goiás,' +
  'MA Maranhão,MT Mato Grosso,MS Mato Grosso do Sul,MG Minas Gerais,PA Pará,PB Paraíba,PR Paraná,PE Pernambuco,' +
  'PI Piauí,RJ Rio de Janeiro,RN Rio Grande do Norte,RS Rio Grande do Sul,RO Rondônia,RR Roraima,SC Santa Catarina,' +
  'SP São Paulo,SE Sergipe,TO Tocantins';

export const ufList = states.split(',').map(state => ({ value: state.slice(0, 2), label: state.slice(3) }));
