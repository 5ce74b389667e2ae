import { Announced, Button, SearchBar } from '@zq-bc/design-system';
import {
  BrandText,
  Frame,
  Loaded,
  Message,
  type ScreenProps,
  useControllerState,
  useRefInject,
} from '@zq-bc/ports';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { StoreSummary } from '../components/StoreSummary';
import { StoresOnMap } from '../components/StoresOnMap';
import { useStoreList } from '../components/useStoreList';

/** The stores around the customer, in a list or on a map. */
export function StoreScreen({ route }: ScreenProps<'store/store-screen'>) {
  const controller = useRefInject('StoreController');
  const content = useRefInject('StoreContentController');
  const theme = useRefInject('Theme');
  const { showMap } = useControllerState(content);
  const [search, setSearch] = useState('');
  const filters = route.params?.filters ?? [];
  const openFilters = () => controller.navigateToFilter({ filters });
  const { position, list, loadMore, isMoreMissing } = useStoreList(search, filters);

  return (
    <Frame
      isWhole
      header={
        <View style={styles.bar}>
          <SearchBar label="Buscar por endereço ou CEP" value={search} onChangeText={setSearch} />
          <View style={styles.buttons}>
            <Button
              label={filters.length > 0 ? `Filtros (${filters.length})` : 'Filtros'}
              styleType="ghost"
              onPress={openFilters}
            />
            <Button
              label={showMap ? 'Ver lista' : 'Ver mapa'}
              styleType="ghost"
              onPress={() => content.changeShowMap(!showMap)}
            />
          </View>
        </View>
      }
    >
      <Loaded
        load={list}
        empty={
          <Message symbol="zqicon-map-variant" text="Nenhuma loja encontrada">
            {search !== '' && (
              <Button label="Limpar busca" styleType="secondary" onPress={() => setSearch('')} />
            )}
            {filters.length > 0 && (
              <Button label="Mudar filtros" styleType="secondary" onPress={openFilters} />
            )}
          </Message>
        }
      >
        {stores =>
          showMap ? (
            <StoresOnMap
              stores={stores}
              position={position}
              onOpen={store => controller.navigateToStoreDetail(store)}
            />
          ) : (
            <FlatList
              data={stores}
              windowSize={3}
              keyExtractor={({ id }) => id}
              renderItem={({ item }) => (
                <Pressable
                  role="button"
                  style={[styles.row, { borderColor: theme.get('colors.globalBackground300') }]}
                  onPress={() => controller.navigateToStoreDetail(item)}
                >
                  <StoreSummary store={item} />
                </Pressable>
              )}
              ListFooterComponent={
                loadMore && (
                  <View style={styles.bar}>
                    {isMoreMissing && (
                      <Announced>
                        <BrandText>Não conseguimos carregar mais lojas.</BrandText>
                      </Announced>
                    )}
                    <Button fullWidth label="Ver mais lojas" styleType="secondary" onPress={loadMore} />
                  </View>
                )
              }
            />
          )
        }
      </Loaded>
    </Frame>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, padding: 16 },
  // Their texts are in line with the field's edges.
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -16 },
  row: { padding: 16, borderBottomWidth: 1 },
});
