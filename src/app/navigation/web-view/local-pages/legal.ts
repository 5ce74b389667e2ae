import { Localized } from '~/app/core/texts';
import type { LocalPage, Section } from './LocalPage';

const contact = (reason: string): Section => {
  const { phone, email } = Localized.strings.contact;
  return { heading: 'Fale com a gente', text: [`${reason}, ligue para ${phone} ou escreva para ${email}.`] };
};

export const terms: LocalPage = brand => [
  {
    heading: 'Quem pode usar',
    text: [
      `O aplicativo ${brand} é para maiores de 18 anos. Ao criar sua conta ou comprar, você concorda com estes termos.`,
    ],
  },
  {
    heading: 'Sua conta',
    text: [
      'A conta é pessoal. Mantenha seus dados em dia e não compartilhe sua senha nem os códigos que enviamos.',
      'Nunca pedimos senhas ou códigos por telefone, mensagem ou e-mail.',
    ],
  },
  {
    heading: 'Preços e estoque',
    text: [
      `Preços e ofertas do aplicativo ${brand} podem ser diferentes dos das lojas e valem enquanto houver estoque.`,
      'Se um produto faltar depois da compra, avisamos você e devolvemos o valor pago por ele.',
    ],
  },
  {
    heading: 'Medicamentos',
    text: [
      'As informações do aplicativo não substituem a orientação de um médico ou farmacêutico.',
      'Medicamentos com receita só são vendidos depois da conferência da receita.',
    ],
  },
  {
    heading: 'Lojas parceiras',
    text: [
      'Alguns produtos são vendidos por lojas parceiras. O nome de quem vende e de quem entrega aparece na página do produto e na cesta.',
    ],
  },
  {
    heading: 'Mudanças nestes termos',
    text: ['Quando estes termos mudarem, avisamos no aplicativo antes de a nova versão valer.'],
  },
  contact('Para dúvidas sobre estes termos'),
];

export const privacyPolicy: LocalPage = brand => [
  {
    heading: 'Quais dados usamos',
    text: [
      'Os que você informa no cadastro e nas compras: nome, CPF, contatos, endereços e, quando preciso, a receita médica.',
      'Os que o aplicativo precisa para funcionar: o CEP da entrega, o modelo do aparelho e, se você permitir, sua localização.',
    ],
  },
  {
    heading: 'Para quê',
    text: [
      `Para entregar seus pedidos, cumprir a lei e, se você permitir, enviar ofertas da ${brand}.`,
      'Dados de saúde servem só para vender o medicamento, aplicar o desconto do programa que você escolheu e cuidar da sua segurança.',
    ],
  },
  {
    heading: 'Com quem compartilhamos',
    text: [
      'Com quem participa do seu pedido: a transportadora, a loja parceira e a empresa de pagamento.',
      'Com laboratórios e programas de benefícios, só quando você se cadastra neles. Não vendemos seus dados.',
    ],
  },
  {
    heading: 'Como protegemos',
    text: [
      'Os dados são enviados e guardados com criptografia. O número do cartão vai direto para a empresa de pagamento.',
    ],
  },
  {
    heading: 'Seus direitos',
    text: [
      'Você pode ver, corrigir, levar ou apagar seus dados e mudar suas permissões quando quiser, em Mais > Privacidade dos meus dados.',
    ],
  },
  contact('Para falar com o encarregado pelos dados pessoais'),
];

export const privacyPolicyV2: LocalPage = brand => [
  ...privacyPolicy(brand),
  {
    heading: 'Excluir minha conta',
    id: 'account-removal',
    text: [
      'A exclusão apaga seus dados e acessos. O que a lei manda guardar, como as notas fiscais, fica pelo prazo legal.',
    ],
    action: { label: 'Excluir minha conta', message: 'removeAccount;alert' },
  },
];

export const lorbe_politic_terms: LocalPage = () => [
  {
    heading: 'Agendamento de serviços',
    text: ['Usamos seus dados de contato e de saúde só para agendar e realizar o serviço que você escolheu.'],
  },
  {
    heading: 'Sigilo',
    text: [
      'Resultados e informações do atendimento são protegidos por sigilo e guardados pelo prazo que a lei exige.',
    ],
  },
];
