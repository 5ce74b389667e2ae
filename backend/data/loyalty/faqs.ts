import type { ZoltFaq } from '../../schema.generated.ts';

const texts: [question: string, answer: string][] = [
  [
    'O que é o programa Zolt?',
    'É um programa de pontos aceito por várias empresas parceiras.\nVocê junta pontos em cada compra e troca por produtos, vales e descontos.',
  ],
  [
    'Como junto pontos?',
    'Diga seu CPF em cada compra, na loja ou no aplicativo.\n\nOs pontos entram no seu saldo em até 5 dias.',
  ],
  [
    'Meus pontos vencem?',
    'Sim. Eles valem por 12 meses ou mais e expiram no fim de um mês de setembro. Use primeiro os que vencem antes.',
  ],
  ['Posso passar meus pontos para outra pessoa?', 'Pode, desde que ela também participe do programa.'],
  [
    'Comprei e os pontos não apareceram. O que faço?',
    'Espere 5 dias. Se não aparecerem, fale com a gente e tenha a nota fiscal à mão.',
  ],
  ['Como saio do programa?', 'Peça o cancelamento na área do programa. Os pontos que sobrarem são perdidos.'],
];

export const faqs: ZoltFaq[] = texts.map(([question, answer], index) => ({
  id: 301 + index,
  question,
  answer,
  order: index + 1,
}));
