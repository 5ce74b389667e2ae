import { Select, SelectList } from '@zq-bc/loyalty-app/src/kit';
import { useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

const quantities = Array.from({ length: 15 }, (_, index) => ({ value: index + 1, label: String(index + 1) }));
const states = [
  { value: 'BA', label: 'Bahia' },
  { value: 'SP', label: 'São Paulo' },
];
const partners = ['Calmitov', 'Calmiquor', 'Supermercados da Serra'].map((name, id) => ({ id, name }));
const noop = () => undefined;

function Quantity() {
  const [quantity, setQuantity] = useState<number | ''>();
  return (
    <Select
      isCount
      hasSelect={false}
      hideLabel
      list={quantities}
      defaultValue={quantity}
      onSelect={setQuantity}
    />
  );
}

function State() {
  const [state, setState] = useState('');
  return <Select label="Estado" list={states} defaultValue={state} onSelect={setState} />;
}

export const choices = inKit({
  Select: () => (
    <View style={{ gap: 20 }}>
      <State />
      <Select label="Estado" list={states} status="error" message="Escolha um estado" onSelect={noop} />
      <View style={{ width: 110 }}>
        <Quantity />
      </View>
    </View>
  ),
  SelectList: () => (
    <SelectList items={partners} id="id" name="name" testIdOrigin="Parceiro" onChangeText={noop} />
  ),
  'SelectList for one choice': () => (
    <SelectList
      items={partners}
      id="id"
      name="name"
      multiSelect={false}
      disableSelectAll
      onChangeText={noop}
    />
  ),
});
