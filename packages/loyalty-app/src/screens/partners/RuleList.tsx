import { InfoAboutZoltCardList } from '../../kit/InfoAboutZoltCardList';
import { disc } from '../../kit/picture';
import { Text } from '../../kit/Text';
import { ZoltThemeDefault } from '../../kit/ZoltThemeDefault';
import { type JoinedBrand, rulesFor } from './onlineBrand';

const { purple, primaryDark, pink, greenDark } = ZoltThemeDefault.colorsZolt.brands;
const pictures = {
  user: disc('user', purple),
  'shopping-bag': disc('shopping-bag', primaryDark),
  coins: disc('coins', pink),
  'calendar-alt': disc('calendar-alt', greenDark),
};

const SHOP_LINK = 'deste link';

/** Words within a text that lead to the shop, once there is an `onPress` */
export const ShopLink = ({ onPress }: { onPress?: () => void }) => (
  <Text
    type="body2"
    colorName={onPress ? 'primaryDark' : 'grey8'}
    role="link"
    aria-disabled={!onPress}
    style={{ textDecorationLine: onPress ? 'underline' : 'none' }}
    onPress={onPress}
  >
    {SHOP_LINK}
  </Text>
);

const withLink = (text: string, onPress: () => void) => () => (
  <Text type="body2" style={{ flex: 4, margin: 16 }}>
    {text.replace(SHOP_LINK, '')}
    <ShopLink onPress={onPress} />
  </Text>
);

interface RuleListProps {
  brand: JoinedBrand;
  /** Leads to the shop. */
  onOpen?: () => void;
}

/** What a member has to know to earn points at a brand. */
export const RuleList = ({ brand, onOpen }: RuleListProps) => (
  <InfoAboutZoltCardList
    type="cap1"
    direction="row"
    items={rulesFor(brand).map(([icon, text]) => ({
      image: pictures[icon],
      description: onOpen && text.endsWith(SHOP_LINK) ? withLink(text, onOpen) : text,
    }))}
  />
);
