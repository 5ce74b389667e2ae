import {
  Checkbox,
  Radio,
  SearchField,
  Text,
  TextField,
  type TextFieldProps,
  Toggle,
} from '@zq-bc/loyalty-app/src/kit';
import { useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

const column = { gap: 20 };
const row = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;

function Field({ value: first = '', ...props }: TextFieldProps) {
  const [value, setValue] = useState(first);
  return <TextField {...props} value={value} onChangeText={setValue} />;
}

function Search() {
  const [value, setValue] = useState('vinho');
  return (
    <View style={{ gap: 8 }}>
      <SearchField
        value={value}
        changeDebounce={600}
        onChangeText={setValue}
        iconRightPress={() => setValue('')}
      />
      <Text type="cap1">Procura por “{value}”</Text>
    </View>
  );
}

function Choices() {
  const [isOn, setOn] = useState(true);
  const flip = () => setOn(!isOn);
  return (
    <View style={column}>
      <View style={row}>
        <Checkbox accessibilityLabel="Aceito" checked={isOn} onPress={flip} />
        <Checkbox accessibilityLabel="Não aceito" checked={!isOn} onPress={flip} />
        <Checkbox accessibilityLabel="Fixo" checked disabled />
        <Checkbox accessibilityLabel="Indisponível" disabled />
      </View>
      <View style={row}>
        <Radio checked={isOn} radioOuterStyle={{ marginRight: 8 }} onPress={() => setOn(true)}>
          <Text>SMS</Text>
        </Radio>
        <Radio checked={!isOn} radioOuterStyle={{ marginRight: 8 }} onPress={() => setOn(false)}>
          <Text>E-mail</Text>
        </Radio>
        <Radio checked disabled accessibilityLabel="Indisponível" />
      </View>
      <View style={row}>
        <Toggle accessibilityLabel="Receber ofertas" check={isOn} onClick={setOn} />
        <Toggle accessibilityLabel="Indisponível" isDisabled />
      </View>
    </View>
  );
}

export const fields = inKit({
  'Checkbox, Radio, Toggle': Choices,
  SearchField: () => (
    <View style={column}>
      <Search />
      <SearchField value="" placeholder="Buscar recompensas" iconRightHide />
      <SearchField value="vinho" editable={false} />
    </View>
  ),
  TextField: () => (
    <View style={column}>
      <Field label="Código de indicação" placeholder="Digite aqui" message="Não aparece" />
      <Field label="CPF *" type="cpf" style={{ borderRadius: 8 }} keyboardType="numeric" />
      <Field label="Informe o CEP" type="zip-code" value="01310-100" status="success" />
      <Field label="CPF *" type="cpf" value="111" status="error" message="Dados inválidos, tente novamente" />
      <Field label="Número do cartão" type="credit-card" icon="credit-card" noIconBorder />
      <Field
        label="CVV"
        type="custom"
        options={{ mask: '9999' }}
        icon="question-circle"
        iconAccessibilityLabel="O que é o CVV?"
        iconPress={() => undefined}
      />
      <Field label="Validade" type="datetime" options={{ format: 'MM/YY' }} value="12/30" editable={false} />
      <Field
        style={{ textAlign: 'center', fontSize: 20, color: '#196C96' }}
        value="CUPOM10"
        accessibilityLabel="Cupom"
      />
    </View>
  ),
  'TextField without a box': () => (
    <View style={column}>
      <Field noField label="Quantos zolt?" type="money" value="1.500" icon="check-circle" />
      <Field
        noField
        accessibilityLabel="Valor"
        type="money"
        value="99.000"
        status="error"
        message="O valor digitado é maior que o seu saldo."
      />
    </View>
  ),
});
