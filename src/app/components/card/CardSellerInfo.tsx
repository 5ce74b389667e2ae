import { Text, View } from 'react-native';
import { brandName } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { HBox, HSeparator, VBox, VSeparator } from '../layout';
import { Touchable } from '../touchable';
import { Body } from '../typography';

interface CardSellerInfoProps {
  sellerName: string;
  sellerId: string;
  /** Sets the seller's name apart from those of the own stores. */
  sellerNameHighlight?: boolean;
  /** The group's own couriers deliver. */
  zqLog?: boolean;
  onTap?: () => void;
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

/** Who sells a product; and who delivers it, when that is somebody else. The names lead to more about them. */
export function CardSellerInfo({ sellerName, sellerId, zqLog, ...props }: CardSellerInfoProps) {
  const { soldBy, deliveredBy, soldAndDeliveredBy } = Localized.strings.productDetail.sellerInfoCard;
  const brand = brandName(useTheme().theme);
  const highlight = useHighlight();
  const openSheet = (params: { sellerName: string | null; sellerId: string | null }) =>
    Navigation.pushSimple('SellerInfoBottomSheet', params);

  if (zqLog) {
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
    <Ground disabled={!props.onTap} onPress={props.onTap}>
      <VBox>
        <VSeparator />
        <HBox vAlign="center">
          <AssetImage value="icon.custom.seller" size="xsmall" type={highlight} />
          <HSeparator />
          <HBox.Item>
            <Body>
              {`${soldAndDeliveredBy} `}
              <SellerName highlight={props.sellerNameHighlight}>{sellerName}</SellerName>
            </Body>
          </HBox.Item>
        </HBox>
        <VSeparator />
      </VBox>
    </Ground>
  );
}

const Ground = styled(Touchable)(theme => ({
  borderRadius: theme.border.radiusLarge,
  backgroundColor: theme.color.grayXLight,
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
