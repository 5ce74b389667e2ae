import { Button } from '@zq-bc/design-system';
import { BrandText, formatMoney, Loaded, useRefInject } from '@zq-bc/ports';
import type { AcceleratorItem } from '@zq-bc-loyalty/business-impl/contracts';
import { hasRate } from '@zq-bc-loyalty/business-impl/rules';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { answerOf } from '../answerOf';

function Accelerator({ item }: { item: AcceleratorItem }) {
  const theme = useRefInject('Theme');
  const navigation = useRefInject('AcceleratorsNavigation');
  const picture = item.image?.[0]?.url;
  const ground = theme.get('colors.globalBrand100');
  return (
    <View style={[styles.card, { borderColor: theme.get('colors.globalBackground300') }]}>
      <View style={[styles.frame, { backgroundColor: ground }]}>
        {picture && <Image source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      </View>
      <View style={styles.text}>
        <BrandText isStrong>{item.title}</BrandText>
        {hasRate(item) && (
          <BrandText size={14}>
            Ganhe mais <BrandText size={14} isStrong>{`${item.points} pontos`}</BrandText>
            {` a cada ${formatMoney(item.amountValue)} em ${(item.subtitle ?? 'produtos da seleção').toLowerCase()}.`}
          </BrandText>
        )}
        {item.validityEndDate && (
          <BrandText size={14} isQuiet>{`Válido até ${item.validityEndDate}`}</BrandText>
        )}
      </View>
      <Button
        fullWidth
        size="small"
        label="Ver produtos"
        accessibilityLabel={item.title ? `Ver produtos de ${item.title}` : undefined}
        onPress={() => navigation.navigateToAccelerators(item)}
      />
    </View>
  );
}

/** Products with which a member earns more points. */
export function Accelerators() {
  const controller = useRefInject('AcceleratorsController');
  const load = () =>
    answerOf<AcceleratorItem[]>((onSuccess, onError) => {
      controller.subscribeAccelerator({ onSuccess, onError });
      return controller.getAccelerators();
    });
  return (
    <>
      <BrandText isHeading size={20}>
        Mais pontos para você
      </BrandText>
      <Loaded
        load={load}
        failure="Não conseguimos carregar as promoções de pontos."
        empty="Novas promoções aparecem aqui."
      >
        {items => (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.edges}
            contentContainerStyle={styles.row}
          >
            {items.map((item, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: some have no id, and none has a state
              <Accelerator key={index} item={item} />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({
  edges: { marginHorizontal: -16 },
  row: { gap: 12, paddingHorizontal: 16 },
  card: { width: 232, padding: 12, gap: 12, borderWidth: 1, borderRadius: 8 },
  frame: { height: 120, borderRadius: 4, overflow: 'hidden' },
  text: { flexGrow: 1, gap: 4 },
});
