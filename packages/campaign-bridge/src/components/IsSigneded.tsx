import { Icon } from '@zq-bc/design-system';
import { Pressable, StyleSheet, Text } from 'react-native';

/** Marks a product that customers can subscribe to. */
export const IsSigneded = ({ onTap }: { onTap: () => void }) => (
  <Pressable accessibilityRole="button" hitSlop={8} onPress={onTap} style={styles.tag}>
    <Text style={styles.label}>Produto assinável</Text>
    <Icon symbol="zqicon-help-circle" size="small" color="#8D3FF9" />
  </Pressable>
);

const styles = StyleSheet.create({
  tag: {
    minWidth: 144,
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '#F9F2FF',
  },
  label: { color: '#8D3FF9', fontSize: 12, fontWeight: 'bold' },
});
