import { BRAND_TOKENS, Button, MonthCalendar } from '@zq-bc/design-system';
import { clock, useNow } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { BottomSheetComponent } from '../sheet/BottomSheetComponent';
import { usePreventDoubleTap } from '../sheet/usePreventDoubleTap';

/** Asks for a day: the start or the end of a treatment, or when to be reminded to buy again. */
export function PickerDateBottomSheet({ route: { params } }: PageProps<'PickerDateBottomSheet'>) {
  const { buttonConfirm } = Localized.strings.adherence.bottomSheets.pickerDate;
  // A moment only says where to begin; it is no choice yet.
  const given = typeof params?.dateSelected === 'string' ? params.dateSelected : '';
  const [selected, setSelected] = useState(given);
  const { debounce } = usePreventDoubleTap();
  const closePage = useClosePage();
  const today = useNow(clock.today);
  const confirm = () => {
    if (!selected) return;
    debounce(() => {
      params?.handleSelectDate(selected);
      closePage();
    });
  };
  const limits = params?.isDateReminder
    ? { maxDay: params.finalDateIsSelected || undefined }
    : { minDay: today };
  return (
    <BottomSheetComponent title={params?.title} onClose={closePage}>
      <View style={{ gap: 16, padding: 16, paddingBottom: 24 }}>
        <MonthCalendar selected={selected} onSelect={setSelected} style={styles.frame} {...limits} />
        <Button fullWidth label={`${buttonConfirm} ${params?.title ?? ''}`} onPress={confirm} />
      </View>
    </BottomSheetComponent>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: BRAND_TOKENS.colorBackground300, borderRadius: 8 },
});
