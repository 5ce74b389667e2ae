import { ScrollView, View } from 'react-native';
import { goBack } from '../../core/navigation';
import { Header } from '../../kit/Header';
import { PartnerCarousel } from '../../kit/PartnerCarousel';
import { StepList } from '../../kit/StepList';
import { Text, type TextProps } from '../../kit/Text';
import { useThemeContext, ValuePx } from '../../kit/theme';
import { PINBanner } from '../../pin/PINBanner';
import { usePinConfig } from '../../pin/usePinConfig';
import { useSelector } from '../../store/store';
import { getAllPartnersPDV, partnersPDV, partnerVloDetails } from '../earning/partners';
import { InfoBox } from './InfoBox';
import { stepsHowItWorks, stepsLumiro } from './steps';

const joinNames = (names: string[]) => names.join(', ').replace(/, ([^,]*)$/, ' e $1');

/** How points pay a part of a purchase at partners' tills. */
export function PDV() {
  const { configFeature } = useSelector(state => state.configFeatureReducer);
  const { status, brands, backgrounds } = useThemeContext().theme.colorsZolt;
  const { featureToggle } = usePinConfig();
  const partners = getAllPartnersPDV(partnersPDV, configFeature, partnerVloDetails);
  const lumiroShops = ['Calmi Quor', 'Calmitov', ...(configFeature.enabledLumiroCasteli ? ['Casteli'] : [])];
  const lastShop = lumiroShops.pop();

  return (
    <View style={{ flex: 1, backgroundColor: backgrounds.lightDefault }}>
      <Header
        titleCenter="PagZolt"
        iconLeft={{ iconSource: 'chevron-left', onPress: goBack }}
        style={{ backgroundColor: brands.primary }}
      />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View
          style={{
            marginBottom: ValuePx(54),
            padding: ValuePx(16),
            paddingHorizontal: ValuePx(14),
            backgroundColor: status.errorLight,
          }}
        >
          <Text
            type="h2"
            bold
            colorName="darkBlueGrey"
            role="heading"
            aria-level={2}
            style={{ marginBottom: ValuePx(16) }}
          >
            Descubra como economizar no dia a dia com PagZolt!
          </Text>
          <Text colorName="grey8">
            {`Você pode trocar zolt por mais economia no caixa das grandes marcas: ${joinNames(partners.map(({ title }) => title))}.`}
          </Text>
        </View>
        <Line type="h3" bold colorName="secondary">
          Descubra quanto valem seus PagZolt:
        </Line>
        <InfoBox info="100 zolt = R$ 1,00" />
        <Line colorName="grey5">
          PagZolt é um benefício que pode ser oferecido ou não, de acordo com a regra dos nossos parceiros.
        </Line>
        <Line type="h3" role="heading" aria-level={2}>
          Saiba como funciona
        </Line>
        <StepList steps={stepsHowItWorks} />
        <Line type="h3" bold colorName="secondary" role="heading" aria-level={2} style={{ marginBottom: 0 }}>
          Agora você também pode usar pontos Lumiro com PagZolt!
        </Line>
        <Line type="h3" colorName="secondary">
          É tão simples quanto usar os seus zolt
        </Line>
        <Line>
          {'PagZolt com pontos '}
          <Text bold>Lumiro</Text>
          {` está disponível ${configFeature.enabledLumiroZQ ? 'nas ' : 'em algumas '}lojas físicas da `}
          <Text bold>{lumiroShops.join(', ')}</Text>
          {' e '}
          <Text bold>{lastShop}</Text>.
        </Line>
        <StepList steps={stepsLumiro} bordered />
        <Line>
          Atenção: Se você não é Zolt, ao usar PagZolt com pontos Lumiro, seu cadastro será feito na Zolt a
          partir dos seus dados Lumiro.
        </Line>
        <Line type="h3" role="heading" aria-level={2} style={{ marginBottom: 0 }}>
          Lojas físicas disponíveis
        </Line>
        <PartnerCarousel
          partners={partners}
          style={{ marginVertical: ValuePx(24), marginLeft: ValuePx(8) }}
        />
      </ScrollView>
      {featureToggle && <PINBanner />}
    </View>
  );
}

const Line = ({ style, ...text }: TextProps) => (
  <Text {...text} style={[{ marginHorizontal: ValuePx(16), marginBottom: ValuePx(24) }, style]} />
);
