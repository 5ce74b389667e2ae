import { useRefInject } from '@zq-bc/ports';
import type { Store } from '@zq-bc-store/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { StoreText } from './StoreText';

const nameCase = (text: string) => text.toLowerCase().replace(/(^|\s)\S/g, letter => letter.toUpperCase());

/** What a store is called, where it is and whether it is open. */
export function StoreSummary({ store }: { store: Store }) {
  const controller = useRefInject('DetailController');
  const theme = useRefInject('Theme');
  const { name, address, distanceKMFromSearch, fullTime, schedule } = store;
  const isOpen = controller.getOpenStatus(fullTime, schedule);
  const status = {
    color: theme.get(isOpen ? 'colors.globalFeedbackPositive500' : 'colors.globalFeedbackNegative500'),
  };
  const away = distanceKMFromSearch?.toFixed(1).replace('.', ',');
  return (
    <View style={styles.summary}>
      <StoreText isStrong>{nameCase(name)}</StoreText>
      {address && <StoreText isQuiet>{`${nameCase(address.street)}, ${address.number}`}</StoreText>}
      <View style={styles.line}>
        <StoreText style={status}>{isOpen ? 'Aberta agora' : 'Fechada'}</StoreText>
        {away && <StoreText isQuiet>{`${away} km`}</StoreText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 4 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
});
