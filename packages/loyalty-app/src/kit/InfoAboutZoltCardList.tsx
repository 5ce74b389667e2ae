import { View } from 'react-native';
import { type CardEntry, ImageDescriptionFlex } from './ImageDescriptionFlex';
import { disc } from './picture';
import { Text, type TextColorName, type TypographyName } from './Text';
import { ValuePx, ZoltThemeDefault } from './theme';

const { brands } = ZoltThemeDefault.colorsZolt;

/** What a member must know to earn points at a partner on the web. */
const defaultItems: CardEntry[] = [
  { image: disc('user', brands.purple), description: 'Crie sua conta na Zolt ou faça seu login.\u200b' },
  {
    image: disc('shopping-bag', brands.primaryDark),
    description: 'Acesse o site da Vendro através deste link\u200b',
  },
  {
    image: disc('coins', brands.pink),
    description: 'Os zolt serão calculados a partir do valor total da compra, sem frete',
  },
  {
    image: disc('calendar-alt', brands.greenDark),
    description:
      'Os zolt estarão na sua conta em até 60 dias. Acompanhe através do "histórico de atividades"',
  },
];

export interface InfoAboutZoltCardListProps {
  title?: string;
  type?: TypographyName;
  colorName?: TextColorName;
  items?: CardEntry[];
  /** "column" puts the pictures above the texts; else they stand at the left. */
  direction?: string;
}

/** A title over cards with a picture and a text. */
export const InfoAboutZoltCardList = ({
  title = 'Informações importantes para garantir seus zolt',
  type = 'h3',
  colorName = 'secondary',
  items = defaultItems,
  direction = 'column',
}: InfoAboutZoltCardListProps) => (
  <View style={{ width: '100%', alignItems: 'center' }}>
    <Text
      type={type}
      colorName={colorName}
      bold
      role="heading"
      aria-level={2}
      style={{ marginBottom: ValuePx(16) }}
    >
      {title}
    </Text>
    <ImageDescriptionFlex data={items} position={direction === 'column' ? 'top' : 'left'} />
  </View>
);
