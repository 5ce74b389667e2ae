import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { buttonColors, type StoreButtonType } from '../buttons/storeButtons';

export type TextPosition = 'centered' | 'below' | 'detail-store-centered';

interface StoreParticularitiesButtonProps {
  type: StoreButtonType;
  row: boolean;
  extended: boolean;
  singleBtn?: boolean;
  onPress: () => void;
  height?: number;
  textPosition: TextPosition;
  iconSize: number;
}

const icons: Record<StoreButtonType, string> = {
  route: 'icon.custom.storeDetail.route',
  tabloid: 'icon.custom.storeDetail.brochure',
  phone: 'icon.custom.storeDetail.phone',
  mobile: 'icon.custom.storeDetail.whatsapp',
};

interface FrameLook {
  type: StoreButtonType;
  row: boolean;
  height: number;
}

const Frame = styled(View)<FrameLook>(({ color, spacing }, { type, row, height }) => ({
  width: '100%',
  flexGrow: 1,
  minHeight: height,
  flexDirection: row ? 'row' : 'column',
  alignItems: 'center',
  justifyContent: row ? 'flex-start' : 'center',
  gap: row ? spacing.small : 0,
  paddingHorizontal: row ? spacing.medium : spacing.xSmall,
  borderRadius: spacing.xSmall,
  backgroundColor: color.store[buttonColors[type]],
}));

const Label = styled(Text)<{ isBelow?: boolean }>(({ color, fontFamily, fontSize }, { isBelow }) => ({
  flexShrink: 1,
  textAlign: isBelow ? 'center' : undefined,
  color: isBelow ? color.store.darkGray : color.newSecondary2,
  fontFamily: fontFamily.primary.medium,
  fontSize: fontSize.small,
}));

/** One button of a store's page. */
export function StoreParticularitiesButton(props: StoreParticularitiesButtonProps) {
  const { type, row, extended, singleBtn = extended, onPress, height = 56, textPosition, iconSize } = props;
  const texts = Localized.strings.storesList;
  const label = singleBtn ? texts.routeExtended : texts[type];
  const tintColor = useTheme().color.newSecondary2;
  return (
    <Touchable accessibilityLabel={label} style={{ flex: 1, gap: 4 }} onPress={onPress}>
      <Frame type={type} row={row} height={height}>
        <AssetImage value={icons[type]} style={{ tintColor, width: iconSize, height: iconSize }} />
        {textPosition === 'centered' && <Label>{label}</Label>}
        {extended && (
          <AssetImage
            value="icon.custom.store.forward"
            size="xsmall"
            style={{ tintColor, marginLeft: 'auto' }}
          />
        )}
      </Frame>
      {textPosition === 'below' && <Label isBelow>{label}</Label>}
    </Touchable>
  );
}
