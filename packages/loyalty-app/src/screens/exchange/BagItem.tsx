/*
 * Draws one bag row with its picture, details, quantity and price. A new quantity goes straight to
 * the store, while the bin only calls onRemove and leaves the question to the parent. The quantity
 * cell picks one of four forms depending on the item and on whether the store is updating it.
 */
import { ActivityIndicator, View } from 'react-native';
import { formatToThousand, getImageUrl } from '../../core/formats';
import { phoneCreditText } from '../../core/variantText';
import { IconButton } from '../../kit/IconButton';
import { ImageCustom } from '../../kit/ImageCustom';
import { Select } from '../../kit/Select';
import { Separator } from '../../kit/Separator';
import { Text } from '../../kit/Text';
import { styled, useThemeContext } from '../../kit/theme';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { type CartItem, updateItemsFromCart } from '../../store/bag';
import { dispatch, useSelector } from '../../store/store';

/**
 * Quantities 1 to 15: index 0 gives 1 and index 14 gives 15.
 */
const selectList = Array.from({ length: 15 }, (_, index) => ({ value: index + 1, label: String(index + 1) }));

function Quantity({ item }: { item: CartItem }) {
  const { commerceItemId: id, quantity } = item;
  // The id must match as well, so only the row being changed shows the spinner and the others keep
  // their selects.
  const isChanging = useSelector(({ bag }) => bag.isUpdating && bag.idItemUpdated === id);

  // Checked first, so an unavailable item can't have its quantity changed, whether or not it has a
  // phone number.
  if (item.available === false) return <Text type="h3">Indisponível</Text>;
  // A reward tied to a phone number gets plain text in place of the select, so its quantity can't
  // be changed here.
  if (item.additionalInfo?.phone) return <Text>Quantidade 1</Text>;
  if (isChanging)
    return <ActivityIndicator accessibilityLabel="Carregando" size="large" style={{ paddingVertical: 6 }} />;
  // The quantity is turned into a number to match the numeric values in selectList, and the chosen
  // value is converted again before it is sent.
  return (
    <Select
      isCount
      hideLabel
      label="Quantidade"
      hasSelect={false}
      list={selectList}
      defaultValue={Number(quantity)}
      onSelect={value => dispatch(updateItemsFromCart({ id, quantity: Number(value) }))}
    />
  );
}

/** One reward in the bag. */
export function BagItem({ item, onRemove }: { item: CartItem; onRemove: () => void }) {
  const { config } = useApiConfig();
  const { status } = useThemeContext().theme.colorsZolt;
  const { displayName, variantText, additionalInfo } = item;
  // Missing parts are filtered out before drawing. The text also serves as the React key, so the
  // lines must differ from each other.
  const details = [
    phoneCreditText(item.variant),
    additionalInfo?.phone && `Telefone: ${additionalInfo.phone}`,
    variantText,
  ];

  // The price is worked out per row: a unitPrice of 500 with quantity "3" shows the formatted
  // 1500. The bin remains for unavailable items, which must be removed before the exchange can go
  // on.
  return (
    <View style={{ paddingHorizontal: 16 }}>
      <Row>
        <ImageCustom
          contentFit="contain"
          source={{ uri: getImageUrl(config.productsUrl, item.primaryThumbImageURL) }}
          style={{ width: 72, height: 72, borderRadius: 6 }}
        />
        <View style={{ flex: 1 }}>
          <Text type="cap1" colorName="grey5">{`Por ${item.partnerName}`}</Text>
          <Text numberOfLines={2}>{displayName}</Text>
          {details.filter(Boolean).map(detail => (
            <Text key={detail} type="body2" colorName="grey5">
              {detail}
            </Text>
          ))}
        </View>
      </Row>
      <Row>
        <View style={{ width: 112 }}>
          <Quantity item={item} />
        </View>
        <View style={{ width: 44 }}>
          <IconButton
            big
            iconSource="trash"
            accessibilityLabel={`Excluir ${displayName}`}
            buttonBackgroundColor="transparent"
            iconStyle={{ color: status.error }}
            onPress={onRemove}
          />
        </View>
        <Text type="h3" align="right" style={{ flex: 1 }}>
          {`${formatToThousand(String(item.unitPrice * Number(item.quantity)))} zolt`}
        </Text>
      </Row>
      <Separator style={{ marginBottom: 24 }} />
    </View>
  );
}

const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 });
