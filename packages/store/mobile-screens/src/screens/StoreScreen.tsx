import { Button, SearchBar } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject, Waiting } from '@zq-bc/ports';
import type { StoreFilterId } from '@zq-bc-store/business-impl/contracts';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Message } from '../components/Message';
import { StoreSummary } from '../components/StoreSummary';
import { StoresOnMap } from '../components/StoresOnMap';
import { useStoreList } from '../components/useStoreList';

const failures = {
  position: 'Ative a localização para ver as lojas mais perto de você.',
  stores: 'Não conseguimos carregar as lojas.',
};

/** The stores around the customer, in a list or on a map. */
export function StoreScreen({ route }: ScreenProps<{ filters?: StoreFilterId[] }>) {
  const controller = useRefInject('StoreController');
  const content = useRefInject('StoreContentController');
  const screen = useRefInject('ScreenNavHook');
  const theme = useRefInject('Theme');
  const [search, setSearch] = useState('');
  const [showMap, setShowMap] = useState(false);
  const filters = route.params?.filters ?? [];
  const { position, stores, failure, retry, loadMore } = useStoreList(search, filters);

  screen.useFocusEffect(() => {
    content.subscribe({ onShowMapChange: setShowMap });
    return () => content.unsubscribe();
  }, []);

  const body = () => {
    if (failure) return <Message text={failures[failure]} action="Tentar novamente" onPress={retry} />;
    if (!stores) return <Waiting style={styles.wait} />;
    if (stores.length === 0)
      return <Message text="Nenhuma loja encontrada" action="Limpar busca" onPress={() => setSearch('')} />;
    if (showMap)
      return (
        <StoresOnMap
          stores={stores}
          position={position}
          onOpen={store => controller.navigateToStoreDetail(store)}
        />
      );
    return (
      <FlatList
        data={stores}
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
              <Button fullWidth label="Ver mais lojas" styleType="secondary" onPress={loadMore} />
            </View>
          )
        }
      />
    );
  };

  return (
    <View style={[styles.screen, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}>
      <View style={styles.bar}>
        <SearchBar label="Buscar por endereço ou CEP" value={search} onChangeText={setSearch} />
        <View style={styles.buttons}>
          <Button
            label={filters.length > 0 ? `Filtros (${filters.length})` : 'Filtros'}
            styleType="ghost"
            onPress={() => controller.navigateToFilter({ filters })}
          />
          <Button
            label={showMap ? 'Ver lista' : 'Ver mapa'}
            styleType="ghost"
            onPress={() => content.changeShowMap(!showMap)}
          />
        </View>
      </View>
      {body()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { gap: 8, padding: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { padding: 16, borderBottomWidth: 1 },
  wait: { flex: 1 },
});
