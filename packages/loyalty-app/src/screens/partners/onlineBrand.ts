/** A shop on the web as the lists of brands hand it on */
export interface JoinedBrand {
  /** The content service's lists know none; there a brand goes by its name. */
  id?: string;
  name: string;
  logoUrl: string;
  /** Points for each real */
  currency: string;
  predominantColor: string;
  url: string;
  commissionGroup: string;
}

export const keyOf = ({ id, name }: JoinedBrand): string => id ?? name;

/** Some brands give their colour without the sign in front. */
export const toColor = (text: string): string => (/^([\da-f]{3}){1,2}$/i.test(text) ? `#${text}` : text);

/** What members ask most, with the answers */
export const brandQuestions = [
  [
    'O que conta para os meus zolt?',
    'O valor total da compra, sem o frete. Trocas e devoluções diminuem os zolt da compra.',
  ],
  [
    'Quando os zolt chegam?',
    'Em até 60 dias depois da compra. Acompanhe pelo histórico de atividades da sua conta.',
  ],
  [
    'Posso entrar na loja por outro caminho?',
    'Só juntam zolt as compras feitas depois de entrar na loja por aqui, na mesma visita.',
  ],
] as const;

/** What a member has to know to earn points there */
export const rulesFor = ({
  name,
}: JoinedBrand): [icon: 'user' | 'shopping-bag' | 'coins' | 'calendar-alt', text: string][] => [
  ['user', 'Crie sua conta na Zolt ou faça seu login.\u200b'],
  ['shopping-bag', `Acesse o site da ${name} através deste link`],
  ['coins', 'Os zolt serão calculados a partir do valor total da compra, sem frete'],
  [
    'calendar-alt',
    'Os zolt estarão na sua conta em até 60 dias. Acompanhe através do "histórico de atividades"',
  ],
];
