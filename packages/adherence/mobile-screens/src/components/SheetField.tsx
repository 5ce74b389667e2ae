import { Button, FieldButton, type FieldButtonProps } from '@zq-bc/design-system';
import { type ReactNode, useState } from 'react';
import { Sheet, type SheetProps } from './Sheet';

export interface SheetFieldProps extends Omit<FieldButtonProps, 'expanded' | 'onPress'> {
  /** The sheet's; else the field's label. */
  title?: string;
}

interface Props extends SheetFieldProps {
  /** What the value is chosen with. */
  children: (close: () => void, title: string) => ReactNode;
}

/** A field that opens a sheet to choose its value in. */
export function SheetField({ title, children, ...field }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FieldButton {...field} expanded={isOpen} onPress={() => setOpen(true)} />
      {isOpen && children(() => setOpen(false), title ?? field.label)}
    </>
  );
}

export interface WheelSheetLabels extends Pick<SheetProps, 'accessibilityLabelTitle' | 'testIDTitle'> {
  accessibilityLabelButton?: string;
  testIDButton?: string;
}

interface WheelSheetProps extends WheelSheetLabels {
  title: string;
  disabled?: boolean;
  close: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** Wheels, with the button that takes over what they show. */
export function WheelSheet({
  disabled,
  close,
  onConfirm,
  accessibilityLabelButton = 'selecionar',
  testIDButton = 'btn_selecionar',
  ...sheet
}: WheelSheetProps) {
  const confirm = () => {
    onConfirm();
    close();
  };
  const action = (
    <Button
      size="small"
      styleType="ghost"
      label="Selecionar"
      accessibilityLabel={accessibilityLabelButton}
      testID={testIDButton}
      disabled={disabled}
      onPress={confirm}
    />
  );
  return <Sheet {...sheet} action={action} onClose={close} />;
}
