import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { scene } from '../../kit/picture';
import { Text } from '../../kit/Text';
import { styled, ValuePx } from '../../kit/theme';

const Welcome = scene('gift', 'heart');

const HINT =
  'Navegação anônima. Não sabemos quem você é. Continue navegando, mas para juntar e trocar zolt é necessário ter uma conta.';

/** Invites a visitor to join or to sign in. */
export const AnonymousCard = ({ handleNavigation }: { handleNavigation: () => void }) => (
  <Card>
    <View accessible accessibilityHint={HINT} style={{ flexDirection: 'row', alignItems: 'center' }}>
      <Text colorName="yellowLight" style={{ width: '65%' }}>
        <Bold>Junte muitos zolt</Bold> e <Bold>troque</Bold> por prêmios, vale-compras ou descontos direto no
        caixa das lojas físicas.
      </Text>
      <Welcome width={ValuePx(100)} height={ValuePx(100)} />
    </View>
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', marginTop: ValuePx(16) }}>
      <Button
        text="Criar conta"
        buttonBackgroundColor="primaryLight"
        style={{ width: '48%' }}
        onPress={handleNavigation}
      />
      <Button text="Entrar" style={{ width: '48%' }} onPress={handleNavigation} />
    </View>
  </Card>
);

const Bold = ({ children }: { children: string }) => (
  <Text bold colorName="yellowLight">
    {children}
  </Text>
);

const Card = styled(View)(theme => ({
  width: '100%',
  minHeight: ValuePx(214),
  paddingVertical: ValuePx(24),
  paddingHorizontal: ValuePx(16),
  backgroundColor: theme.colorsZolt.brands.secondary,
}));
