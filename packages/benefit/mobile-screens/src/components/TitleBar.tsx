import { Button } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface TitleBarProps {
  title: string;
  testID: string;
  accessibilityLabel?: string;
}

/** The bar of a screen with a way back. */
export function TitleBar({ title, ...ids }: TitleBarProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBrandHeader');
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <Button
        styleType="icon-only"
        iconName="zqicon-chevron-left"
        testID="btn_Voltar"
        accessibilityLabel="Clique para voltar"
        onPress={closePage}
      />
      <BrandText isHeading style={styles.title} {...ids}>
        {title}
      </BrandText>
      <View style={styles.corner} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    zIndex: 1,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.16)',
  },
  title: { flex: 1, textAlign: 'center' },
  corner: { width: 48 },
});
