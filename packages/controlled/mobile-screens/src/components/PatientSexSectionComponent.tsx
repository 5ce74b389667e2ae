import { Radio } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { Fragment, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PatientDataErrorContext } from '../contexts';
import { ErrorText, Heading, InfoText } from './texts';

const options = [
  { label: 'Feminino', value: 'F' },
  { label: 'Masculino', value: 'M' },
];

export function PatientSexSectionComponent() {
  const controller = useRefInject('PatientSexSectionController');
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground500');
  const errors = use(PatientDataErrorContext);
  const [chosen, setChosen] = useState('');
  const choose = (value: string) => {
    setChosen(value);
    controller.onSexChanged(value);
  };
  return (
    <View style={styles.section}>
      <Heading>Sexo biológico:</Heading>
      <InfoText>
        Sabemos que essa informação pode ser sensível, mas é necessária para avaliarmos a receita e o
        tratamento prescrito.
      </InfoText>
      <View role="radiogroup" aria-label="Sexo biológico">
        {options.map(({ label, value }, index) => (
          <Fragment key={value}>
            {index > 0 && <View style={[styles.line, { backgroundColor }]} />}
            <View style={styles.option}>
              <Radio accessibilityLabel={label} selected={chosen === value} onPress={() => choose(value)} />
              <BrandText aria-hidden style={styles.label} onPress={() => choose(value)}>
                {label}
              </BrandText>
            </View>
          </Fragment>
        ))}
      </View>
      <ErrorText>{errors?.sexErrorMessage}</ErrorText>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { flex: 1, paddingVertical: 12 },
  line: { height: 1 },
});
