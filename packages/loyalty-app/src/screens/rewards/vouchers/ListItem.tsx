/*
 * Draws one partner as a bordered row with its logo, seller name and card name. Touch properties
 * such as onPress pass straight through to the Touchable, so the list that renders the row decides
 * what a tap does.
 */
import { useColumn } from '@zq-bc/design-system';
import { View } from 'react-native';
import { ImageCustom } from '../../../kit/ImageCustom';
import { Text } from '../../../kit/Text';
import { Touchable, type TouchableProps } from '../../../kit/Touchable';
import { useThemeContext } from '../../../kit/theme';
import type { GiftCard } from './useGiftCards';

interface ListItemProps extends Omit<TouchableProps, 'children'> {
  data: GiftCard;
}

/** A partner whose vouchers can be had for points */
export function ListItem({ data, ...touchable }: ListItemProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  const { width } = useColumn();
  // The first entry stands for the partner. If the list is missing or empty, sku is undefined: the
  // seller line is left out and the picture gets no address.
  const [sku] = data.childSKUs ?? [];
  // The spread comes before style, so a style from the caller is overridden. The 32 taken from the
  // width matches the padding of 16 on either side of the list: a column of 400 gives a row of
  // 368.
  return (
    <Touchable
      {...touchable}
      style={{
        width: width - 32,
        minHeight: 110,
        flexDirection: 'row',
        alignItems: 'center',
        gap: 19,
        marginBottom: 16,
        paddingHorizontal: 24,
        borderWidth: 2,
        borderRadius: 9,
        borderColor: greys.grey2,
      }}
    >
      <ImageCustom
        imagePartner
        contentFit="contain"
        source={{ uri: sku?.partnerImgUrl }}
        style={{ width: 70, height: 70 }}
      />
      <View style={{ flex: 1 }}>
        {sku && <Text type="h4">{sku.zolt_seller}</Text>}
        <Text type="body2" numberOfLines={1}>
          {data.displayName}
        </Text>
      </View>
    </Touchable>
  );
}
