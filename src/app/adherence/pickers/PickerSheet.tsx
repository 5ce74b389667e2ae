import { Button } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { BottomSheetComponent } from '../sheet/BottomSheetComponent';

interface PickerSheetProps {
  title?: string;
  confirmText?: string;
  disabled?: boolean;
  onConfirm: () => void;
  children: ReactNode;
}

/** A sheet of wheels, with its confirm button in the corner. */
export function PickerSheet({ title, confirmText, disabled, onConfirm, children }: PickerSheetProps) {
  const closePage = useClosePage();
  const { buttonText } = Localized.strings.adherence.bottomSheets.addNewHour;
  const confirm = (
    <Button
      styleType="ghost"
      size="small"
      label={confirmText ?? buttonText}
      disabled={disabled}
      onPress={onConfirm}
    />
  );
  return (
    <BottomSheetComponent title={title} custom={confirm} onClose={closePage}>
      <View style={{ paddingBottom: 24 }}>{children}</View>
    </BottomSheetComponent>
  );
}
