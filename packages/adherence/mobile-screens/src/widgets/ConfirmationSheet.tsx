import { Button, type ButtonProps } from '@zq-bc/design-system';
import type { Notice } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { Sheet } from './Sheet';

interface ConfirmationSheetProps {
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
  const { title, confirm, cancelLabel = 'Voltar', isBusy, notice, onClose, onCancel = onClose } = props;
  return (
    <Sheet title={title} notice={notice} onClose={isBusy ? () => {} : onClose}>
      {props.children}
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
