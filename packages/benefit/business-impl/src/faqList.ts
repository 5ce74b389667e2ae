import type { BenefitFaqItem } from '../contracts';

/** The home's help opens at the last entry, a card's help at the first. */
export const faqList: readonly BenefitFaqItem[] = [
  {
    id: 1,
    question: 'O que são os benefícios?',
    answer:
      'São descontos que empresas, planos de saúde e outros parceiros dão a seus funcionários e clientes nas compras em nossas lojas e no aplicativo.',
  },
  {
    id: 2,
    question: 'Como ativar um benefício?',
    answer:
      'Na lista de benefícios, toque em Ativar. Os preços dos produtos mudam na hora, também os da sua cesta.',
  },
  {
    id: 3,
    question: 'Posso usar dois benefícios ao mesmo tempo?',
    answer: 'Não. Vale um benefício por vez. Quando você ativa outro, o anterior é desativado.',
  },
  {
    id: 4,
    question: 'Quais produtos têm desconto?',
    answer:
      'Cada benefício tem suas regras. Toque no nome do benefício para ver os descontos por tipo de produto.',
  },
  {
    id: 5,
    question: 'Como uso o benefício nas farmácias?',
    answer: 'Informe seu CPF no balcão antes de pagar. Não é preciso ativar o benefício no aplicativo.',
  },
  {
    id: 6,
    question: 'Não encontrei meu benefício. E agora?',
    answer:
      'Confira com a sua empresa ou o seu plano se o seu CPF está cadastrado. Depois do cadastro, o benefício aparece aqui em até dois dias úteis.',
  },
];
