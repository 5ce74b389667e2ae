import { InfoAboutZoltCardList } from '../../kit/InfoAboutZoltCardList';
import { disc } from '../../kit/picture';
import { ZoltThemeDefault } from '../../kit/ZoltThemeDefault';
import { type JoinedBrand, rulesFor } from './onlineBrand';

const { purple, primaryDark, pink, greenDark } = ZoltThemeDefault.colorsZolt.brands;
const pictures = {
  user: disc('user', purple),
  'shopping-bag': disc('shopping-bag', primaryDark),
  coins: disc('coins', pink),
  'calendar-alt': disc('calendar-alt', greenDark),
};

/** What a member has to know to earn points at a brand. */
export const RuleList = ({ brand }: { brand: JoinedBrand }) => (
  <InfoAboutZoltCardList
    type="cap1"
    direction="row"
    items={rulesFor(brand).map(([icon, description]) => ({ image: pictures[icon], description }))}
  />
);
