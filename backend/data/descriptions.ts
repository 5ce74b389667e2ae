import { chance } from './chance.ts';
import type { CatalogueProduct, Packaging } from './products.ts';

/** What a category's articles are for */
const uses: Record<number, string> = {
  119011: 'alívio da dor e da febre',
  119012: 'alívio da dor e da inflamação',
  119013: 'alívio de contraturas e dores musculares',
  119021: 'alívio dos sintomas da gripe e da congestão nasal',
  119022: 'alívio da tosse e da irritação da garganta',
  119023: 'alívio dos sintomas das alergias',
  119031: 'alívio da azia, dos gases e da má digestão',
  119032: 'cuidado do intestino',
  119041: 'controle da pressão arterial',
  119042: 'controle do colesterol',
  119051: 'controle do diabetes',
  119061: 'tratamento de infecções por bactérias',
  119062: 'tratamento de infecções por fungos e vírus',
  119071: 'tratamento indicado por seu médico',
  119072: 'apoio ao sono e à tranquilidade',
  119081: 'prevenção da gravidez',
  119082: 'tratamentos da saúde do homem',
};

const doses: Partial<Record<Packaging, string>> = {
  bottle: '5 ml',
  box: '1 comprimido',
  dropper: '20 gotas',
  tube: 'uma camada fina',
};

const entities: Record<string, string> = {
  ç: '&ccedil;',
  ã: '&atilde;',
  é: '&eacute;',
  í: '&iacute;',
  º: '&ordm;',
  '°': '&#176;',
};

type Section = [heading: string, text: string];

function medicineSections(product: CatalogueProduct): Section[] {
  const { name, substance, path, codTarja, packageQty, packaging, isCooled } = product;
  const [, , group] = path;
  const dose = doses[packaging] ?? '1 dose';
  const restrictions = [
    'crianças com peso < 30 kg',
    'quem é alérgico à fórmula',
    'gestantes, sem orientação médica',
  ];
  return [
    [
      'Para que serve?',
      `<p>${name} é indicado para o ${uses[group.id] ?? 'tratamento indicado por seu médico'}.</p>`,
    ],
    ['Composição', `<p>Princípio ativo: ${substance}.<br/>Conteúdo da embalagem: ${packageQty}.</p>`],
    [
      'Como usar',
      codTarja > 1
        ? '<p>Use somente como seu médico receitou.</p><p>Não interrompa o tratamento sem falar com ele.</p>'
        : `<p>Adultos: ${dose}<br>2 vezes ao dia</p>`,
    ],
    ['Não deve ser usado por', `<ul>\n${restrictions.map(each => `<li>${each};</li>`).join('\n')}\n</ul>`],
    [
      'Como guardar',
      isCooled
        ? '<p>Guarde na geladeira, entre 2&nbsp;°C e 8&nbsp;°C. Não congele.</p>'
        : '<p>Guarde em lugar seco, ao abrigo da luz, entre 15&nbsp;°C e 30&nbsp;°C, longe das crianças.</p>',
    ],
  ];
}

const otherSections = ({ name, path, brand }: CatalogueProduct): Section[] => [
  [
    'Sobre o produto',
    `<p>${name}: ${path[2].label.toLowerCase()} com a qualidade ${brand} para o seu dia a dia.</p>`,
  ],
  [
    'Modo de uso',
    '<p>Siga as instruções da embalagem.<br><br>Em caso de irritação, pare de usar e procure um médico.</p>',
  ],
  ['Cuidados', '<p>Mantenha fora do alcance das crianças e guarde em lugar fresco &amp; seco.</p>'],
];

/** HTML as several hands have written it over the years: some in plain lines, some with every accent as an entity. */
export function describe(product: CatalogueProduct): string {
  const sections = product.substance ? medicineSections(product) : otherSections(product);
  const hand = chance(product.sku, 'description');
  if (hand < 0.15 && !product.substance) {
    return sections.map(([heading, text]) => `${heading}: ${text.replace(/<.*?>/g, ' ').trim()}`).join('\n');
  }
  const notice =
    product.substance && product.codTarja === 1
      ? '\n\nSe persistirem os sintomas, o médico deverá ser consultado.'
      : '';
  const html = sections.map(([heading, text]) => `<h2>${heading}</h2>${text}`).join('') + notice;
  return hand < 0.6 ? html.replace(/[çãéíº°]/g, sign => entities[sign] ?? sign) : html;
}
