import { Text, View } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';
import { CardBasic } from './CardBasic';
import { CardBuyAndPickUp } from './CardBuyAndPickUp';
import { CardDeliveryMethod } from './CardDeliveryMethod';
import { CardFrame, type CardFrameProps } from './CardFrame';
import { CardFreight } from './CardFreight';
import { CardHeader } from './CardHeader';
import { CardKiller } from './CardKiller';
import { CardSellerInfo } from './CardSellerInfo';
import { CardZoltBanner } from './CardZoltBanner';

export { CardZoltMechanic } from './CardFrame';
export { CardFreightTime } from './CardFreight';
export { ModalDiscountRules } from './ModalDiscountRules';

const frame = ({ border, color, cssShadow }: AppTheme) => ({
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
});

interface CardLook {
  bgColor?: string;
  /** Takes the free height. */
  vGrow?: boolean;
  /** Leaves room for the shadow. */
  shadowMargin?: boolean;
}

const Default = styled(View)<CardLook>((theme, { bgColor, vGrow, shadowMargin }) => ({
  ...frame(theme),
  padding: theme.spacing.medium,
  flexGrow: vGrow ? 1 : undefined,
  margin: shadowMargin ? theme.spacing.xSmall : 0,
  backgroundColor: bgColor ?? theme.color.white,
}));

const DefaultOffer = styled(View)<{ isVertical?: boolean }>((theme, { isVertical }) => ({
  ...frame(theme),
  flexDirection: isVertical ? 'column' : undefined,
  padding: theme.spacing.medium,
  marginBottom: theme.spacing.medium,
}));

/** The card of an offer; `clean` is a white strip across the page, in its gutters. */
const Zivo = styled(View)<{ clean?: boolean }>((theme, { clean }) => ({
  ...(clean ? { backgroundColor: theme.color.white } : frame(theme)),
  paddingHorizontal: clean ? theme.spacing.gutter : theme.spacing.medium,
  paddingVertical: theme.spacing.medium,
}));

/** The card of a laboratory's programme; `clean` stands on a white page, in its gutters. */
const PBM = styled(View)<{ clean?: boolean }>((theme, { clean }) => ({
  ...(clean ? {} : frame(theme)),
  marginHorizontal: clean ? 0 : theme.spacing.gutter,
  padding: theme.spacing.medium,
  backgroundColor: theme.color.white,
}));

/** The card of the adherence programme, over whose upper edge a picture may reach. */
const AdherenceBanner = (props: CardFrameProps) => <CardFrame bgColor isAdherence {...props} />;

/** The plain card, and under its name all others. */
export const Card = Object.assign(CardFrame, {
  Header: CardHeader,
  HeaderBlackFriday: CardHeader,
  AdherenceBanner,
  Default,
  DefaultOffer,
  PBM,
  Zivo,
  Basic: CardBasic,
  BuyAndPickUp: CardBuyAndPickUp,
  DeliveryMethod: CardDeliveryMethod,
  Freight: CardFreight,
  Killer: CardKiller,
  SellerInfo: CardSellerInfo,
  UploadPrescription: DefaultOffer,
  ZoltBanner: CardZoltBanner,
});

/** The offers page's ground. */
export const ZivoRoot = styled(View)(({ color }) => ({
  flex: 1,
  backgroundColor: color.global.neutral.background,
}));

export const ZivoWarning = styled(View)(({ border, color, spacing }) => ({
  padding: spacing.medium,
  borderRadius: border.radius,
  backgroundColor: color.warning2,
}));

export const ZivoBold = styled(Text)(({ fontFamily }) => ({ fontFamily: fontFamily.primary.bold }));
