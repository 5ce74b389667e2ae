import { useColumn } from '@zq-bc/design-system';
import { BrandText, Illustration } from '@zq-bc/ports';
import type { OnboardingInformation } from '@zq-bc-adherence/business-impl/contracts';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

/** By the keys of their pictures. */
const pictures: Record<string, { symbol: string; sign: string; label: string }> = {
  BoasVindasFarmaceutico: {
    symbol: 'zqicon-stethoscope',
    sign: 'zqicon-heart-filled',
    label: 'Ilustração de um médico de jaleco branco segurando uma prancheta e acenando sorrindo.',
  },
  FarmaceuticoAtendendoCliente: {
    symbol: 'zqicon-chat',
    sign: 'zqicon-plus',
    label: 'Ilustração de uma mulher sorrindo entregando uma receita pra farmacêutica, também sorrindo.',
  },
  AvisoParaTomarMedicamento: {
    symbol: 'zqicon-pill',
    sign: 'zqicon-notification',
    label:
      'Ilustração de uma mão segurando um celular com a imagem de um remédio e um ícone de sino indicando lembrete.',
  },
  GanheIncentivos: {
    symbol: 'zqicon-box',
    sign: 'zqicon-coin-outline',
    label: 'Ilustração de uma caixa abrindo e de dentro saltando vários confetes coloridos.',
  },
  ApoieECompartilhe: {
    symbol: 'zqicon-people',
    sign: 'zqicon-checkmark',
    label: 'Ilustração de 3 pessoas, uma ao lado da outra, abraçadas se apoiando e sorrindo.',
  },
};

function Page({ image, title, description, automationProps }: OnboardingInformation) {
  const picture = pictures[image];
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {picture && (
        <View role="img" accessibilityLabel={picture.label} testID="rot_image">
          <Illustration size={200} {...picture} />
        </View>
      )}
      <BrandText
        isHeading
        size={20}
        style={styles.text}
        accessibilityLabel={automationProps.titleAccessibilityLabel}
        testID={automationProps.titleTestId}
      >
        {title}
      </BrandText>
      <BrandText
        style={styles.text}
        accessibilityLabel={automationProps.descriptionAccessibilityLabel}
        testID={automationProps.descriptionTestId}
      >
        {description}
      </BrandText>
    </ScrollView>
  );
}

interface OnboardingPagesProps {
  ref: Ref<{ show: (index: number) => void }>;
  items: OnboardingInformation[];
  current: number;
  /** Told when the customer has swiped to another page. */
  onIndexChange: (index: number) => void;
}

/** What the programme offers, page by page. */
export function OnboardingPages({ ref, items, current, onIndexChange }: OnboardingPagesProps) {
  const { width } = useColumn();
  const scroller = useRef<ScrollViewInstance>(null);
  /** Where the pages are turning to by themselves. */
  const goal = useRef<number>(undefined);
  const show = (index: number) => {
    goal.current = index;
    scroller.current?.scrollTo({ x: index * width, animated: true });
  };
  useImperativeHandle(ref, () => ({ show }));
  const follow = (x: number) => {
    const index = Math.round(x / width);
    if (goal.current !== undefined && goal.current !== index) return;
    goal.current = undefined;
    if (index !== current) onIndexChange(index);
  };
  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScrollBeginDrag={() => {
        goal.current = undefined;
      }}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      style={styles.pages}
    >
      {items.map((item, index) => (
        <View key={item.image} aria-hidden={index !== current} style={{ width }}>
          <Page {...item} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  text: { textAlign: 'center' },
});
