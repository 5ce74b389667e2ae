import { Button, TextField } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { BottomSheetComponent } from '../sheet/BottomSheetComponent';

/** Asks for a number of days that isn't among those offered. */
export function AddMoreChipsBottomSheet({ route: { params } }: PageProps<'AddMoreChipsBottomSheet'>) {
  const texts = Localized.strings.adherence.bottomSheets.addMoreChipsBottomSheet;
  const [text, setText] = useState(params?.defaultValue ?? '');
  const closePage = useClosePage();
  const confirm = () => {
    if (closePage()) params?.handleCreateNewInterval(text);
  };
  return (
    <BottomSheetComponent title={texts.buttonIntervalCustom} onClose={closePage}>
      <View style={{ gap: 24, padding: 16, paddingBottom: 24 }}>
        <TextField
          fullWidth
          label={texts.intervalText}
          keyboardType="numeric"
          value={text}
          onChangeText={typed => setText(typed.replace(/\D/g, ''))}
        />
        <Button fullWidth label={texts.confirmInterval} onPress={confirm} />
      </View>
    </BottomSheetComponent>
  );
}
