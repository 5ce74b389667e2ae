import { useState } from 'react';
import { View } from 'react-native';
import { InputAddCoupon } from '~/app/components/coupon-input';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form } from '~/app/components/form';
import { AutoFormSample } from '~/app/components/form-sample';
import { Progress } from '~/app/components/progress';
import { TextField } from '~/app/components/text-field';
import { Tile } from '~/app/components/tile';

function Coupon() {
  const [code, setCode] = useState('');
  const [loading, setLoading] = useState(false);
  return (
    <InputAddCoupon value={code} onChangeText={setCode} loading={loading} onTap={() => setLoading(true)} />
  );
}

export const small = {
  Progress: () => (
    <View>
      <Progress current={2} max={5} showLabel />
      <Progress current={5} max={5} alert height={8} />
    </View>
  ),
  InputAddCoupon: () => <Coupon />,
  Tile: () => <Tile text="Cuidado diário" description="Produtos para a rotina da pele" />,
  AutoFormSample: () => (
    <View style={{ height: 240 }}>
      <AutoFormSample>
        <Form.Field name="name">
          <InputLabelOverField label="Nome">
            <TextField />
          </InputLabelOverField>
        </Form.Field>
      </AutoFormSample>
    </View>
  ),
};
