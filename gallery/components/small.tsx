/*
 * Shows small, unrelated app components under fixed props, one titled example each. Most examples
 * are stateless; the coupon input gets a wrapper that holds its text and loading flag. The date
 * and the picture are built once at module load and shared by the examples that use them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CountDownTimer } from '~/app/components/count-down-timer';
import { InputAddCoupon } from '~/app/components/coupon-input';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form } from '~/app/components/form';
import { AutoFormSample } from '~/app/components/form-sample';
import { ImageWithButton } from '~/app/components/image-with-button';
import { Progress } from '~/app/components/progress';
import { TextField } from '~/app/components/text-field';
import { Tile } from '~/app/components/tile';

/**
 * A tap sets loading to true and nothing here sets it back, so the example stays in that state
 * until it is mounted again.
 */
function Coupon() {
  const [code, setCode] = useState('');
  const [loading, setLoading] = useState(false);
  return (
    <InputAddCoupon value={code} onChangeText={setCode} loading={loading} onTap={() => setLoading(true)} />
  );
}

/**
 * 24 * 3600 * 1000 is 86,400,000 ms, one day. Being computed at load, it gives both timers the
 * same end, and remounting them doesn't restart the count.
 */
const tomorrow = new Date(Date.now() + 24 * 3600 * 1000).toISOString();
const drawing =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20"><circle cx="20" cy="10" r="9"/></svg>';
/**
 * The markup holds quotes, spaces and angle brackets, which must be percent-encoded to stand in a
 * URI. Inlining the picture spares the example a network request.
 */
const picture = { uri: `data:image/svg+xml,${encodeURIComponent(drawing)}` };

export const small = {
  Progress: () => (
    <View>
      <Progress current={2} max={5} showLabel />
      <Progress current={5} max={5} alert height={8} />
    </View>
  ),
  InputAddCoupon: () => <Coupon />,
  Tile: () => <Tile text="Cuidado diário" description="Produtos para a rotina da pele" />,
  ImageWithButton: () => <ImageWithButton image={picture} buttonText="Ver produtos" />,
  CountDownTimer: () => (
    <View style={{ gap: 16 }}>
      <CountDownTimer date={tomorrow} />
      <CountDownTimer date={tomorrow} showOnlyCountDown />
    </View>
  ),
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
