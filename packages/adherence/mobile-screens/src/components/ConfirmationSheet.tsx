import { Button, type ButtonProps } from '@zq-bc/design-system';
import type { Notice } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { Sheet, type SheetProps } from './Sheet';

interface ConfirmationSheetProps extends Pick<SheetProps, 'accessibilityLabelTitle' | 'testIDTitle'> {
  title: string;
  /** What ends something. */
  confirm: ButtonProps & { label: string };
  cancelLabel?: string;
  isBusy: boolean;
  notice?: Notice;
  onCancel?: () => void;
  onClose: () => void;
  /** What the customer should know before. */
  children: ReactNode;
}

/** Asks before something ends. */
export function ConfirmationSheet(props: ConfirmationSheetProps) {
  const { confirm, cancelLabel = 'Voltar', isBusy, onClose, onCancel = onClose, children, ...sheet } = props;
  return (
    <Sheet {...sheet} onClose={isBusy ? () => {} : onClose}>
      {children}
      <Button
        fullWidth
        styleType="conversion"
        iconName="zqicon-delete"
        accessibilityLabel={`${confirm.label.toLowerCase()} botão`}
        loading={isBusy}
        {...confirm}
      />
      <Button
        fullWidth
        styleType="secondary"
        label={cancelLabel}
        accessibilityLabel="voltar botão"
        testID="btn_voltar"
        disabled={isBusy}
        onPress={onCancel}
      />
    </Sheet>
  );
}
