import { Button } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface StepperHeaderProps {
  title: string;
  currentStep: number;
  steps: number;
  onBackPress: () => void;
  onClosePress: () => void;
}

/** The bar of a screen that is one of several steps. */
export function StepperHeader({ title, currentStep, steps, ...actions }: StepperHeaderProps) {
  const theme = useRefInject('Theme');
  const done = theme.get('colors.globalBrand500');
  const backgroundColor = theme.get('colors.globalBrandHeader');
  const open = theme.get('colors.globalBackground300');
  return (
    <View style={styles.header}>
      <View style={[styles.row, { backgroundColor }]}>
        <Button
          styleType="icon-only"
          iconName="zqicon-chevron-left"
          testID="btn_Voltar"
          accessibilityLabel="Clique para voltar para a página anterior"
          onPress={actions.onBackPress}
        />
        <BrandText isHeading style={styles.title} testID="text_ConhecaSeusBeneficios">
          {title}
        </BrandText>
        <Button
          styleType="icon-only"
          iconName="zqicon-dismiss"
          testID="btn_Fechar"
          accessibilityLabel="Clique para fechar"
          onPress={actions.onClosePress}
        />
      </View>
      <View
        accessible
        role="img"
        style={styles.bars}
        testID={`txt_passo${currentStep}`}
        accessibilityLabel={`${currentStep === 1 ? 'Passo' : 'passo'} ${currentStep} de ${steps}`}
      >
        {Array.from({ length: steps }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
          <View key={index} style={[styles.bar, { backgroundColor: index < currentStep ? done : open }]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', padding: 4 },
  title: { flex: 1, textAlign: 'center' },
  bars: { flexDirection: 'row', gap: 4, marginHorizontal: 16 },
  bar: { flex: 1, height: 4, borderRadius: 2 },
});
