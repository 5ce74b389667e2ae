import { Button, Chip } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useControllerState, useRefInject } from '@zq-bc/ports';
import { StoreFilterId } from '@zq-bc-store/business-impl/contracts';
import { StyleSheet, View } from 'react-native';

const options: [id: StoreFilterId, title: string][] = [
  [StoreFilterId.NOW_OPEN, 'Abertas agora'],
  [StoreFilterId.OPEN_24H, 'Abertas 24 horas'],
  [StoreFilterId.FARM_POP, 'Farmácia Popular'],
  [StoreFilterId.PARKING, 'Estacionamento gratuito'],
  [StoreFilterId.WHATSAPP, 'WhatsApp'],
];

/** Chooses which stores the list shows. */
export function FilterScreen({ route }: ScreenProps<'store/filter-screen'>) {
  const controller = useRefInject('FilterController');
  const { filters = route.params?.filters ?? [] } = useControllerState(controller);
  return (
    <Frame>
      <BrandText isHeading>Quero encontrar</BrandText>
      <View style={styles.options}>
        {options.map(([id, title]) => {
          const selected = filters.includes(id);
          const toggle = () => (selected ? controller.remove(filters, id) : controller.add(filters, id));
          return <Chip key={id} label={title} selected={selected} onPress={toggle} />;
        })}
      </View>
      <Button fullWidth label="Aplicar" onPress={() => controller.navigateToStoreScreen({ filters })} />
      <Button
        fullWidth
        label="Limpar filtros"
        styleType="ghost"
        disabled={filters.length === 0}
        onPress={() => controller.reset()}
      />
    </Frame>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
