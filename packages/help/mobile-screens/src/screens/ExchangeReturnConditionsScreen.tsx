import { Button, Icon } from '@zq-bc/design-system';
import { useLoaded, useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, View } from 'react-native';
import { HelpFrame } from '../components/HelpFrame';
import { HelpText } from '../components/HelpText';
import { LoadFailure } from '../components/LoadFailure';

/** When a product can be exchanged or returned. */
export function ExchangeReturnConditionsScreen() {
  const controller = useRefInject('ExchangeAndReturnConditionsController');
  const theme = useRefInject('Theme');
  const { data: conditions, error, retry } = useLoaded(() => controller.getContent());

  if (error) {
    return (
      <HelpFrame>
        <LoadFailure message={error} onRetry={retry} />
      </HelpFrame>
    );
  }
  if (!conditions) return <HelpFrame>{null}</HelpFrame>;

  const rules = [
    { icon: 'zqicon-box-checkmark', text: conditions.package },
    { icon: 'zqicon-receipt-checkmark', text: conditions.chit },
    { icon: 'zqicon-coin-outline', text: conditions.difference },
  ];
  return (
    <HelpFrame>
      <HelpText>{conditions.description}</HelpText>
      <View style={styles.rules}>
        {rules.map(({ icon, text }) => (
          <View key={icon} style={styles.rule}>
            <Icon symbol={icon} size="medium" colorName="colorBrand500" />
            <HelpText style={styles.ruleText}>{text}</HelpText>
          </View>
        ))}
      </View>
      <View style={[styles.warning, { backgroundColor: theme.get('colors.globalBackground200') }]}>
        <HelpText style={styles.ruleText}>
          <Text style={styles.strong}>Atenção: </Text>
          {conditions.warning}
        </HelpText>
      </View>
      <View style={styles.button}>
        <Button
          label="Ver todas as dúvidas"
          styleType="secondary"
          fullWidth
          onPress={() => controller.navigateToHelpRefund()}
        />
      </View>
    </HelpFrame>
  );
}

const styles = StyleSheet.create({
  rules: { gap: 16, marginTop: 24, marginHorizontal: 16 },
  rule: { flexDirection: 'row', gap: 12 },
  ruleText: { flex: 1, marginHorizontal: 0 },
  warning: { flexDirection: 'row', marginTop: 24, marginHorizontal: 16, padding: 16, borderRadius: 8 },
  strong: { fontWeight: '700' },
  button: { marginTop: 32, marginHorizontal: 16 },
});
