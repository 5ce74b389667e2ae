import { BottomSheet, Button } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../kit/Badge';
import { OfferText } from '../kit/OfferText';

const Bold = ({ children }: { children: string }) => <OfferText bold>{children}</OfferText>;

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
      <OfferText style={styles.text}>{children}</OfferText>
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
        <OfferText bold size={20} role="heading">
          {title}
        </OfferText>
        <OfferText>
          Comprando pelo <Bold>aplicativo</Bold> ou <Bold>pelo site</Bold>
        </OfferText>
        <Step symbol="zqicon-search">Busque pelo produto que você ativou</Step>
        <Step symbol="zqicon-bag-filled">
          Adicione o produto à cesta para descontos no
          <Bold> valor do aplicativo</Bold>
        </Step>
        <View style={[styles.line, { backgroundColor: line }]} />
        <OfferText>
          Comprando pela
          <Bold> loja física</Bold>
        </OfferText>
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
