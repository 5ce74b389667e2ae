import { Button, Link } from '@zq-bc/design-system';
import { BrandText, Frame, Illustration, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { Header } from '../components/Header';
import { useEvents } from '../components/useEvents';

const sentences = [
  'Ao cadastrar seus tratamentos, habilitamos sua participação no Programa de Pontos Zolt.',
  'Ao continuar, enviaremos à Zolt o seu nome completo, CPF e data de nascimento.',
];

/** Says, before the first treatment, that treatments earn points and who gets the customer's data for that. */
export function OneClickZoltScreen() {
  const navigator = useRefInject('Navigator');
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  const send = useEvents('OneClick');
  const goBack = () => {
    send('Back');
    closePage();
  };
  const goOn = () => {
    send('GoToTreatment');
    navigator.navigate('adherence/treatment-register');
  };
  return (
    <Frame
      header={
        <Header
          title="Adicionar tratamento"
          testIDTitle="title_mais_sorvexa"
          backPressTestID="rot_header"
          onBackPress={goBack}
        />
      }
      footer={
        <Button
          fullWidth
          label="Criar tratamento"
          accessibilityLabel="Criar tratamento."
          testID="rot_btn_add_trat"
          onPress={goOn}
        />
      }
    >
      <View style={styles.content}>
        <View
          role="img"
          accessibilityLabel="Ilustração de uma mulher sorrindo e segurando um celular enquanto verifica o lembrete de medicamento."
          testID="rot_image"
        >
          <Illustration symbol="zqicon-pill" sign="zqicon-coin-outline" size={200} />
        </View>
        <BrandText
          isHeading
          size={20}
          style={styles.text}
          accessibilityLabel="Seus tratamentos te dão pontos zolt."
          testID="rot_maintitle"
        >
          {'Seus tratamentos te dão\npontos zolt'}
        </BrandText>
        <BrandText style={styles.text} accessibilityLabel={sentences.join(' ')} testID="rot_text">
          {sentences.join('\n')}
        </BrandText>
        <Link
          text="Confira o Regulamento do Programa Zolt"
          accessibilityLabel="Confira o Regulamento do Programa Zolt."
          testID="rot_link"
          onPress={() => navigator.navigate('adherence/adherence-terms')}
        />
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { textAlign: 'center' },
});
