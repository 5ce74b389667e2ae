import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface TagProps {
  percentageText: string;
  testID?: string;
  accessibilityLabel?: string;
}

export function DiscountTag({ text, percentageText, ...identity }: TagProps & { text: string }) {
  const theme = useRefInject('Theme');
  return (
    <View
      accessible
      {...identity}
      style={[styles.row, { backgroundColor: theme.get('colors.globalBrand100') }]}
    >
      <BrandText isStrong size={12} color="colors.globalBrand500" style={styles.label}>
        {text}
      </BrandText>
      <View style={[styles.value, { backgroundColor: theme.get('colors.globalBrand500') }]}>
        <BrandText isStrong size={12} color="colors.globalContentWhite">
          {percentageText}
        </BrandText>
      </View>
    </View>
  );
}

interface BlackFridayProps extends TagProps {
  title: string;
  subTitle: string;
}

export function DiscountTagBlackFriday({ title, subTitle, percentageText, ...identity }: BlackFridayProps) {
  const theme = useRefInject('Theme');
  return (
    <View
      accessible
      {...identity}
      style={[styles.row, { backgroundColor: theme.get('colors.globalNeutralBlack') }]}
    >
      <View style={styles.words}>
        <BrandText isStrong size={12} color="colors.blackFriday" style={{ letterSpacing: 1 }}>
          {title}
        </BrandText>
        <BrandText isStrong size={12} color="colors.globalNeutralWhite" style={{ letterSpacing: 0.6 }}>
          {subTitle}
        </BrandText>
      </View>
      <View style={[styles.value, { backgroundColor: theme.get('colors.blackFriday') }]}>
        <BrandText isStrong size={12} color="colors.globalNeutralBlack">
          {percentageText}
        </BrandText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Large text puts the value below the words.
  row: {
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
  },
  label: { paddingVertical: 2, paddingHorizontal: 8, letterSpacing: 0.6 },
  words: { flexDirection: 'row', gap: 3, paddingVertical: 2, paddingHorizontal: 4 },
  value: { paddingVertical: 2, paddingHorizontal: 6 },
});
