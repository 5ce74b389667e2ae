import { BrandText, useNow, useRefInject } from '@zq-bc/ports';
import type { Store } from '@zq-bc-store/business-impl/contracts';
import { StyleSheet, View } from 'react-native';

const nameCase = (text: string) => text.toLowerCase().replace(/(^|\s)\S/g, letter => letter.toUpperCase());

/** What a store is called, where it is and whether it is open. */
export function StoreSummary({ store }: { store: Store }) {
  const controller = useRefInject('DetailController');
  const theme = useRefInject('Theme');
  const { name, address, distanceKMFromSearch, fullTime, schedule } = store;
  const isOpen = useNow(() => controller.getOpenStatus(fullTime, schedule));
  const status = {
    color: theme.get(isOpen ? 'colors.globalFeedbackPositive500' : 'colors.globalFeedbackNegative500'),
  };
  const away = distanceKMFromSearch?.toFixed(1).replace('.', ',');
  const street = address && `${nameCase(address.street)}, ${address.number}`;
  return (
    <View style={styles.summary}>
      <BrandText isStrong>{nameCase(name)}</BrandText>
      {address && <BrandText isQuiet>{away ? street : `${street}, ${nameCase(address.city)}`}</BrandText>}
      <View style={styles.line}>
        <BrandText style={status}>{isOpen ? 'Aberta agora' : 'Fechada'}</BrandText>
        {away && <BrandText isQuiet>{`${away} km`}</BrandText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 4 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
});
