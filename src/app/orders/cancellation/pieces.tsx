import { TitleFocus } from '@zq-bc/design-system';
import type { Ref } from 'react';
import { Dimensions, type HostInstance, Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { hues, styled } from '~/app/core/theme';

/** The cancellation's pages take their measures from the screen's. */
export const share = (dimension: 'width' | 'height', percent: number) =>
  (Dimensions.get('window')[dimension] * percent) / 100;

/** Leaves the cancellation, and the order with it, for the list of orders. */
export function returnToOrders(): void {
  Navigation.pop(6);
  Navigation.push('OrderListPageThemed');
}

interface AtmAlertCadProps {
  text?: string;
  isGray?: boolean;
  isRegular?: boolean;
  isAlignOnLeft?: boolean;
  testID?: string;
}

/** A text that wants to be read, beside a sign. */
export const AtmAlertCad = ({ text, isAlignOnLeft, testID, ...look }: AtmAlertCadProps) => (
  <AlertCard {...addTestId(testID ?? '')}>
    <AlertIcon isNarrow={isAlignOnLeft}>
      <AssetImage value="icon.custom.iconInformative" size="xsmall" />
    </AlertIcon>
    <AlertText {...look}>{text}</AlertText>
  </AlertCard>
);

interface ActionFooterBuyProps {
  text: string;
  onTap?: () => void;
  disabled?: boolean;
  load?: boolean;
}

/** A page's one way on, at its foot. */
export const ActionFooterBuy = ({ text, onTap, disabled, load }: ActionFooterBuyProps) => (
  <Footer>
    <Button.Pure
      expanded
      text={text}
      accessibilityLabel={text}
      accessibilityRole="button"
      disabled={disabled}
      loading={load}
      onTap={onTap}
    />
  </Footer>
);

interface TitleProps {
  ref?: Ref<HostInstance>;
  text: string;
  children?: React.ReactNode;
  center?: boolean;
  bold?: boolean;
}

export const CancellationTitle = ({ text, children, ...look }: TitleProps) => (
  <Title role="heading" {...look}>
    {text}
    {children}
  </Title>
);
/** How the cancellation has ended: screen readers begin with it. */
export const CancellationTitleConfirmed = ({ text, children }: TitleProps) => (
  <TitleFocus>
    <Confirmed role="heading">
      {text}
      {children}
    </Confirmed>
  </TitleFocus>
);

export const CancellationDescription = ({
  text,
  alignToCenter,
}: {
  text: string;
  alignToCenter?: boolean;
}) => <Description alignToCenter={alignToCenter}>{text}</Description>;
export const CancellationConfirmedDescription = CancellationDescription;

const AlertCard = styled(View)(({ color }) => ({
  width: '90%',
  alignSelf: 'center',
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 12,
  paddingRight: 12,
  borderRadius: 8,
  backgroundColor: color.cancellation.containerAlertCard,
}));
const AlertIcon = styled(View)<{ isNarrow?: boolean }>((_theme, { isNarrow }) => ({
  width: isNarrow ? '12%' : '17%',
  alignItems: 'center',
  marginRight: isNarrow ? 4 : 0,
}));
const AlertText = styled(Text)<Pick<AtmAlertCadProps, 'isGray' | 'isRegular'>>(
  ({ fontFamily, fontSize, redesignTheme }, { isGray, isRegular }) => ({
    flex: 1,
    color: isGray ? redesignTheme.color.black.medium : redesignTheme.color.gray.dark,
    fontFamily: isRegular ? fontFamily.OpenSans.regular : fontFamily.OpenSans.medium,
    fontSize: fontSize.small,
    lineHeight: 20,
  }),
);
const Footer = styled(View)(({ color, spacing }) => ({
  minHeight: 80,
  alignSelf: 'stretch',
  justifyContent: 'center',
  padding: spacing.gutter,
  backgroundColor: color.white,
  boxShadow: `0 -2px 8px ${hues.shadow.foot}`,
}));
const Title = styled(Text)<Pick<TitleProps, 'center' | 'bold'>>(
  ({ fontFamily, redesignTheme }, { center, bold }) => ({
    textAlign: center ? 'center' : 'left',
    color: redesignTheme.color.gray.dark,
    fontFamily: bold ? fontFamily.OpenSans.bold : fontFamily.OpenSans.medium,
    fontSize: Math.round(share('height', 2.35)),
    lineHeight: 28,
  }),
);
const Confirmed = styled(Title)(({ fontFamily }) => ({
  textAlign: 'center',
  fontFamily: fontFamily.OpenSans.bold,
  fontSize: 24,
  lineHeight: 32,
}));
const Description = styled(Text)<{ alignToCenter?: boolean }>(
  ({ fontFamily, redesignTheme }, { alignToCenter }) => ({
    width: '80%',
    marginTop: 10,
    textAlign: alignToCenter ? 'center' : 'left',
    color: redesignTheme.color.gray.dark,
    fontFamily: fontFamily.OpenSans.regular,
    fontSize: 16,
    lineHeight: 24,
  }),
);
