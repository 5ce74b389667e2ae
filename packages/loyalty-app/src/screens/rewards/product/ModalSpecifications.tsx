/*
 * Turns a reward's known attributes and variant options into pairs of name and text, and shows
 * them in a full-screen window. The conversion is exported on its own so that a caller can learn
 * whether there is anything to show before it offers the window.
 */
import { Window } from '@zq-bc/design-system';
import { type ModalProps, ScrollView, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Header } from '../../../kit/Header';
import { Text } from '../../../kit/Text';
import { useThemeContext } from '../../../kit/theme';
import type { ProductDetail, VariantOption } from '../../../providers/groupByPartner';

interface ModalSpecificationsProps extends ModalProps {
  productDetail?: Partial<ProductDetail>;
  variantOptions?: readonly VariantOption[];
  onClose: () => void;
}

/** What is known of the reward, line by line; empty lines are left out. */
export function toRows(
  product: Partial<ProductDetail>,
  options: readonly VariantOption[],
): [name: string, text: string][] {
  // Each variant option becomes one line with its values joined: "Cor" with "Azul" and "Preto"
  // gives "Azul, Preto". The values are typed as unknown since they are turned into text below,
  // whatever they are.
  const rows: [string, unknown][] = [
    ['Marca', product.brand],
    ['Observações', product.technicalSpecification],
    ['Altura', product.height],
    ['Largura', product.width],
    ['Comprimento', product.length],
    ['Peso', product.weight],
    ...options.map(({ optionName, options: values }): [string, string] => [
      optionName,
      values.map(({ value }) => value).join(', '),
    ]),
  ];
  // Null and undefined become empty text and drop out, as does an option without values. The
  // number 0 becomes "0" and stays, which is why the conversion comes before the filter.
  return rows.map(([name, text]): [string, string] => [name, String(text ?? '')]).filter(([, text]) => text);
}

export function ModalSpecifications({
  productDetail = {},
  variantOptions = [],
  onClose,
  ...modal
}: ModalSpecificationsProps) {
  const { greys, backgrounds } = useThemeContext().theme.colorsZolt;
  // These are the insets measured when the app started, and they can be null; the window then gets
  // no extra padding.
  const insets = initialWindowMetrics?.insets;
  // Shading goes by the place after empty lines are dropped, so the stripes alternate without
  // gaps. The name serves as the key, so no two lines may share one.
  return (
    <Window
      statusBarTranslucent
      animationType="fade"
      aria-label="Especificações"
      onRequestClose={onClose}
      {...modal}
    >
      <View
        accessibilityViewIsModal
        style={{
          flex: 1,
          paddingTop: insets?.top,
          paddingBottom: insets?.bottom,
          backgroundColor: backgrounds.lightDefault,
        }}
      >
        <Header titleCenter="Especificações" iconRight={{ iconSource: 'times', onPress: onClose }} />
        <ScrollView tabIndex={0}>
          {toRows(productDetail, variantOptions).map(([name, text], place) => (
            <View
              key={name}
              style={{ gap: 4, padding: 16, backgroundColor: place % 2 === 1 ? greys.grey1 : undefined }}
            >
              <Text bold>{name}</Text>
              <Text colorName="grey5">{text}</Text>
            </View>
          ))}
        </ScrollView>
      </View>
    </Window>
  );
}
