import { Button, TextField } from '@zq-bc/design-system';
import { useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface CodeFieldProps {
  onAdd: (code: string) => Promise<void>;
}

/** Takes the code of a coupon. */
export function CodeField({ onAdd }: CodeFieldProps) {
  const { addCoupon, typeTheCoupon, add } = useRefInject('ConstantsFactory').constants;
  const [code, setCode] = useState('');
  const [isAdding, submit] = useSubmission();
  const send = () => void submit(() => onAdd(code));
  return (
    <View style={styles.column}>
      <TextField
        fullWidth
        label={addCoupon}
        placeholder={typeTheCoupon}
        value={code}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
        testID="input_add_coupon"
        onChangeText={setCode}
        onSubmitEditing={send}
      />
      <Button fullWidth label={add} loading={isAdding} disabled={!code.trim()} onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
