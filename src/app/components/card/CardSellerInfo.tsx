import { Text, View } from 'react-native';
import { brandName } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { HBox, HSeparator, VBox, VSeparator } from '../layout';
import { Touchable } from '../touchable';
import { Body, H4 } from '../typography';

interface CardSellerInfoProps {
  sellerName: string;
  sellerId: string;
  /** Sets the seller's name apart from those of the own stores. */
  sellerNameHighlight?: boolean;
  /** The group's own couriers deliver. */
  zqLog?: boolean;
  /** On the product page the names of seller and couriers each lead to more about them. */
  fromPDP?: boolean;
  onTap?: () => void;
  /** Says that it is about the delivery. */
  showTitle?: boolean;
  small?: boolean;
  noGutter?: boolean;
  /** On grey instead of white. */
  bgColor?: boolean;
}

function InfoRow({
  icon,
  text,
  name,
  onTap,
}: {
  icon: string;
  text: string;
  name?: string;
  onTap: () => void;
}) {
  return (
    <HBox wrap vAlign="center">
      <AssetImage value={icon} size="xxsmall" type={useHighlight()} />
      <HSeparator small />
      <Body>{text}</Body>
      <NameButton accessibilityLabel={`${text} ${name}`} onPress={onTap}>
        <SellerName highlight numberOfLines={1}>
          {name}
        </SellerName>
      </NameButton>
    </HBox>
  );
}

const useHighlight = () => (useTheme().theme === ThemeFlavor.CALMIQUOR ? 'primary' : 'callToAction');

interface InfoLineProps extends Pick<CardSellerInfoProps, 'small'> {
  icon: string;
  text: string;
  name?: string;
  highlight?: boolean;
}

const InfoLine = ({ icon, text, name, highlight, small }: InfoLineProps) => (
  <HBox vAlign="center">
    <AssetImage value={icon} size={small ? 'xxsmall' : 'xsmall'} type={useHighlight()} />
    <HSeparator small={small} />
    <HBox.Item>
      <Body>
        {`${text} `}
        <SellerName highlight={highlight}>{name}</SellerName>
      </Body>
    </HBox.Item>
  </HBox>
);

/** Who sells a product; and who delivers it, when that is somebody else. */
export function CardSellerInfo({ sellerName, sellerId, zqLog, ...props }: CardSellerInfoProps) {
  const { soldBy, deliveredBy, soldAndDeliveredBy } = Localized.strings.productDetail.sellerInfoCard;
  const brand = brandName(useTheme().theme);
  const { fromPDP, showTitle, small, noGutter, bgColor, sellerNameHighlight: highlight, onTap } = props;
  const openSheet = (params: { sellerName: string | null; sellerId: string | null }) =>
    Navigation.pushSimple('SellerInfoBottomSheet', params);

  if (zqLog && fromPDP) {
    return (
      <View>
        <InfoRow
          icon="icon.custom.seller"
          text={soldBy}
          name={sellerName}
          onTap={() => openSheet({ sellerName, sellerId })}
        />
        <InfoRow
          icon="icon.custom.truck"
          text={deliveredBy}
          name={brand}
          onTap={() => openSheet({ sellerName: null, sellerId: null })}
        />
      </View>
    );
  }
  return (
    <Ground disabled={!onTap} onPress={onTap} isGrey={bgColor}>
      <VBox noGutter={noGutter}>
        <VSeparator />
        {showTitle && (
          <>
            <H4>{Localized.strings.components.deliveryKind}</H4>
            <VSeparator small />
          </>
        )}
        <InfoLine
          icon="icon.custom.seller"
          text={zqLog ? soldBy : soldAndDeliveredBy}
          name={sellerName}
          {...{ highlight, small }}
        />
        {zqLog && (
          <>
            <VSeparator small />
            <InfoLine icon="icon.custom.truck" text={deliveredBy} name={brand} {...{ highlight, small }} />
          </>
        )}
        <VSeparator />
      </VBox>
    </Ground>
  );
}

const Ground = styled(Touchable)<{ isGrey?: boolean }>((theme, { isGrey }) => ({
  borderRadius: theme.border.radiusLarge,
  backgroundColor: isGrey ? theme.color.grayXLight : theme.color.white,
}));

const NameButton = styled(Touchable)(theme => ({
  flexShrink: 1,
  minHeight: 44,
  justifyContent: 'center',
  paddingHorizontal: theme.spacing.xSmall,
}));

const SellerName = styled(Text)<{ highlight?: boolean }>((theme, { highlight }) => {
  const ofBrand = theme.theme === ThemeFlavor.CALMIQUOR ? theme.color.primary : theme.color.callToAction;
  return {
    color: highlight ? ofBrand : theme.color.black,
    fontFamily: theme.fontFamily.OpenSans.medium,
    fontSize: theme.fontSize.small,
  };
});
