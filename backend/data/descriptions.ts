import type { CatalogueProduct } from './products.ts';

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

/** HTML with a heading before each part */
export function describe({
  name,
  brand,
  substance,
  path,
  codTarja,
  packageQty,
  isCooled,
}: CatalogueProduct): string {
  const [, , group] = path;
  const parts: [heading: string, text: string][] = substance
    ? [
        [
          'Para que serve',
          `${name} é indicado para o ${uses[group.id] ?? 'tratamento indicado por seu médico'}.`,
        ],
        ['Composição', `Princípio ativo: ${substance}. Conteúdo da embalagem: ${packageQty}.`],
        [
          'Como usar',
          codTarja > 1
            ? 'Use somente como seu médico receitou. Não interrompa o tratamento sem falar com ele.'
            : 'Siga a bula. Se os sintomas não passarem, procure um médico.',
        ],
        [
          'Como guardar',
          isCooled
            ? 'Guarde na geladeira, entre 2 °C e 8 °C. Não congele.'
            : 'Guarde em lugar seco, ao abrigo da luz, entre 15 °C e 30 °C, longe das crianças.',
        ],
      ]
    : [
        [
          'Sobre o produto',
          `${name}: ${group.label.toLowerCase()} com a qualidade ${brand} para o seu dia a dia.`,
        ],
        [
          'Modo de uso',
          'Siga as instruções da embalagem. Em caso de irritação, pare de usar e procure um médico.',
        ],
        ['Cuidados', 'Mantenha fora do alcance das crianças e guarde em lugar fresco e seco.'],
      ];
  return parts.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`).join('');
}
