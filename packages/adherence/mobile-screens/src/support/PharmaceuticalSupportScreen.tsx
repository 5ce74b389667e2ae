import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, Illustration, openAddress, useLoaded, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { useEvents } from '../components/useEvents';
import { InformationRow } from './InformationRow';

/** Leads to the pharmacists' help line. */
export function PharmaceuticalSupportScreen() {
  const controller = useRefInject('PharmaceuticalSupportController');
  const backgroundColor = useRefInject('Theme').get('colors.globalBrand100');
  const { data: phone } = useLoaded(() => controller.getSupport());
  const send = useEvents('PharmaceuticalSupport');
  const call = () => {
    openAddress(`tel:${phone}`);
    send('SupportAdherence');
  };
  const button = (
    <Button
      fullWidth
      label="Ligar para o Apoio Farmacêutico"
      iconName="zqicon-call"
      disabled={!phone}
      onPress={call}
    />
  );
  return (
    <Frame footer={button}>
      <View style={[styles.banner, { backgroundColor }]}>
        <BrandText isHeading size={20} style={styles.title}>
          {'Conte com a nossa\nequipe sempre que\nprecisar'}
        </BrandText>
        <Illustration symbol="zqicon-stethoscope" size={112} />
      </View>
      <InformationRow
        icon="zqicon-help-circle"
        text="Tire dúvidas com farmacêuticos sobre a utilização dos seus medicamentos."
      />
      <InformationRow icon="zqicon-clock" text="Profissionais disponíveis todos os dias, das 07h às 21h." />
    </Frame>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 160,
    // Up to the screen's edges.
    margin: -16,
    marginTop: -24,
    marginBottom: 8,
    paddingHorizontal: 16,
  },
  title: { flex: 1 },
});
