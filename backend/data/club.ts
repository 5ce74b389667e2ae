import type { FaqItem } from '../schema.generated.ts';

export const MONTHLY_FEE = 19.9;
export const MONTH = 30 * 86_400_000;

export const questions: FaqItem[] = [
  {
    slug: 'o_que_e',
    question: 'O que é o clube?',
    answer:
      'É uma assinatura mensal que dá frete grátis nas compras a partir de R$ 50 vendidas e entregues por nossas lojas.',
  },
  {
    slug: 'como_cancelar',
    question: 'Como faço para cancelar?',
    answer:
      'Em Minha assinatura, toque em Gerenciar e depois em Cancelar. Você aproveita os benefícios até o fim do período pago.',
  },
  {
    slug: 'trocar_cartao',
    question: 'Posso trocar o cartão da assinatura?',
    answer:
      'Pode, a qualquer momento, em Gerenciar assinatura. A próxima cobrança já vai para o novo cartão.',
  },
  {
    slug: 'dados_protegidos_app',
    question: 'Meus dados estão protegidos?',
    answer: 'Sim. Os dados do cartão ficam com a empresa de pagamentos e nunca são guardados no aplicativo.',
  },
];
