import { Accordion, Container, ListCard, ListWithIcon, Separator, Text } from '@zq-bc/loyalty-app/src/kit';
import { View } from 'react-native';
import { inKit } from './inKit';

const noop = () => undefined;
const next = { icon: 'chevron-right', size: 20, color: '#636367' } as const;

export const lists = inKit({
  ListWithIcon: () => (
    <View>
      <ListWithIcon
        title="Histórico de atividades"
        isIconRight
        iconSourceRight={next}
        withSeparator
        onPress={noop}
      />
      <ListWithIcon
        title="Notificações"
        subtitle="12/03/2026"
        label="Você ganhou 120 zolt por uma compra em uma das nossas lojas parceiras."
        numberOfLines={1}
        isIconLeft
        iconSourceLeft={{ icon: 'bell', color: '#9341F1' }}
        isIconRight
        iconSourceRight={next}
        withSeparator
        onPress={noop}
      />
      <ListWithIcon title="E-mail" label="caetano@example.com" disabled disableTouch withSeparator />
      <ListWithIcon title="Telefone" label="(11) 98888-7777" labelCustomSpace withSeparator onPress={noop} />
    </View>
  ),
  Separator: () => (
    <View style={{ gap: 12 }}>
      <Separator />
      <Separator big />
    </View>
  ),
  ListCard: () => <ListCard label="Dados pessoais" onPress={noop} />,
  Accordion: () => (
    <View>
      <Accordion title="Como eu troco meus pontos por recompensas?" iconName="question-circle">
        <Text>Escolha uma recompensa e confirme a troca.</Text>
      </Accordion>
      <Accordion title="Indisponível" disabled iconName="lock" />
    </View>
  ),
  Container: () => (
    <View style={{ height: 80 }}>
      <Container>
        <Text>O corpo de uma tela, que rola quando não cabe na altura.</Text>
        <Text>Parceiros</Text>
        <Text>Recompensas</Text>
        <Text>Extrato</Text>
      </Container>
    </View>
  ),
});
