import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, Frame, Loaded, useRefInject } from '@zq-bc/ports';
import type { ExchangeAndReturnConditions } from '@zq-bc-help/business-impl/contracts';
import { StyleSheet, View } from 'react-native';

function Conditions({ conditions }: { conditions: ExchangeAndReturnConditions }) {
  const controller = useRefInject('ExchangeAndReturnConditionsController');
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground200');
  const rules = [
    { icon: 'zqicon-box-checkmark', text: conditions.package },
    { icon: 'zqicon-receipt-checkmark', text: conditions.chit },
    { icon: 'zqicon-coin-outline', text: conditions.difference },
  ];
  return (
    <>
      <BrandText>{conditions.description}</BrandText>
      {rules.map(({ icon, text }) => (
        <View key={icon} style={styles.rule}>
          <Icon symbol={icon} size="medium" colorName="colorBrand500" />
          <BrandText style={styles.ruleText}>{text}</BrandText>
        </View>
      ))}
      <View style={[styles.warning, { backgroundColor }]}>
        <BrandText>
          <BrandText isStrong>Atenção: </BrandText>
          {conditions.warning}
        </BrandText>
      </View>
      <Button
        label="Ver todas as dúvidas"
        styleType="secondary"
        fullWidth
        onPress={() => controller.navigateToHelpRefund()}
      />
    </>
  );
}

/** When a product can be exchanged or returned. */
export function ExchangeReturnConditionsScreen() {
  const controller = useRefInject('ExchangeAndReturnConditionsController');
  return (
    <Frame hasTabBar>
      <Loaded load={() => controller.getContent()}>
        {conditions => <Conditions conditions={conditions} />}
      </Loaded>
    </Frame>
  );
}

const styles = StyleSheet.create({
  rule: { flexDirection: 'row', gap: 12 },
  ruleText: { flex: 1 },
  warning: { marginVertical: 8, padding: 16, borderRadius: 8 },
});
