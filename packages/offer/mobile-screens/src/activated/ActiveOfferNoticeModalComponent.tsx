import { BottomSheet, Button } from '@zq-bc/design-system';
import { BrandText, ScreenTitle, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../components/Badge';

const Bold = ({ children }: { children: string }) => (
  <BrandText size={14} isStrong>
    {children}
  </BrandText>
);

function Step({ symbol, children }: { symbol: string; children: ReactNode }) {
  const theme = useRefInject('Theme');
  return (
    <View style={styles.step}>
      <Badge
        size={48}
        symbol={symbol}
        color={theme.get('colors.globalBrandPure')}
        ground={theme.get('colors.globalNeutralLightest')}
      />
      <BrandText size={14} style={styles.text}>
        {children}
      </BrandText>
    </View>
  );
}

interface ActiveOfferNoticeProps {
  show: boolean;
  onClose: () => void;
}

/** Tells how an activated offer is used, after the first one. */
export function ActiveOfferNoticeModalComponent({ show, onClose }: ActiveOfferNoticeProps) {
  const line = useRefInject('Theme').get('colors.globalBackground200');
  const title = 'Seu desconto já está valendo!';
  return (
    <BottomSheet show={show} closable={false} accessibilityLabel={title} onClose={onClose}>
      <View style={styles.content}>
        <ScreenTitle size={20}>{title}</ScreenTitle>
        <BrandText size={14}>
          Comprando pelo <Bold>aplicativo</Bold> ou <Bold>pelo site</Bold>
        </BrandText>
        <Step symbol="zqicon-search">Busque pelo produto que você ativou</Step>
        <Step symbol="zqicon-bag-filled">
          Adicione o produto à cesta para descontos no
          <Bold> valor do aplicativo</Bold>
        </Step>
        <View style={[styles.line, { backgroundColor: line }]} />
        <BrandText size={14}>
          Comprando pela
          <Bold> loja física</Bold>
        </BrandText>
        <Step symbol="zqicon-health-plan">
          Tenha descontos no
          <Bold> valor da loja</Bold> informando seu CPF no caixa
        </Step>
        <Button fullWidth label="Entendi" onPress={onClose} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  line: { height: 1 },
});
