import type { LocalPage } from './LocalPage';

export const terms: LocalPage = brand => [
  {
    heading: 'Sua conta',
    text: [
      'A conta é pessoal. Mantenha seus dados em dia e não compartilhe sua senha nem os códigos que enviamos.',
    ],
  },
  {
    heading: 'Preços e estoque',
    text: [
      `Preços e ofertas do aplicativo ${brand} podem ser diferentes dos das lojas e valem enquanto houver estoque.`,
    ],
  },
  {
    heading: 'Medicamentos',
    text: [
      'As informações do aplicativo não substituem a orientação de um médico ou farmacêutico.',
      'Medicamentos com receita só são vendidos depois da conferência da receita.',
    ],
  },
];

export const privacyPolicy: LocalPage = brand => [
  {
    heading: 'Quais dados usamos',
    text: [
      'Os que você informa no cadastro e nas compras, e os que o aplicativo precisa para funcionar, como o CEP da entrega.',
    ],
  },
  {
    heading: 'Para quê',
    text: [`Para entregar seus pedidos, cumprir a lei e, se você permitir, enviar ofertas da ${brand}.`],
  },
  {
    heading: 'Seus direitos',
    text: ['Você pode ver, corrigir e levar seus dados, e mudar suas permissões quando quiser.'],
  },
];

export const privacyPolicyV2: LocalPage = brand => [
  ...privacyPolicy(brand),
  {
    heading: 'Excluir minha conta',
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
