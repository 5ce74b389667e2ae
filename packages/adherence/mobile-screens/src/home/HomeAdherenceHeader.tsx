import { BrandText, Tabs } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface HomeAdherenceHeaderProps {
  username: string;
  activeTab: number;
  onChangeActiveTab: (index: number) => void;
}

const subtitles = [
  'Receba nossa ajuda para os melhores resultados nos seus tratamentos',
  'Cadastre pessoas para receber o lembrete de recompra dos seus medicamentos',
];

/** Greets the customer and says what the programme does. */
export const HomeAdherenceHeader = (props: HomeAdherenceHeaderProps) => (
  <View style={styles.header}>
    <BrandText
      isHeading
      size={20}
      accessibilityLabel={`Olá, ${props.username}`}
      testID="ID_titulo_home_+sorvexa"
    >
      {`Olá, ${props.username}!`}
    </BrandText>
    <BrandText isQuiet testID="ID_subtitulo_home_+sorvexa">
      {subtitles[props.activeTab]}
    </BrandText>
    <Tabs
      active={props.activeTab}
      buttons={['Tratamentos', 'Cuidadores'].map((title, index) => ({
        title,
        testID: `ID_aba${index + 1}_+sorvexa`,
        onAction: () => props.onChangeActiveTab(index),
      }))}
    />
  </View>
);

const styles = StyleSheet.create({ header: { gap: 12 } });
