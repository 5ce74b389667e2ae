import { type ReactNode, use, useEffect } from 'react';
import { Text, View } from 'react-native';
import { styled } from '~/app/core/theme';
import { ChoiceContext, FormFieldContext } from '../form';
import { Touchable } from '../touchable';
import { inputValueCss } from '../typography';
import { RadioFieldImage } from './RadioFieldImage';

/** The touch that chooses an option. */
export enum RadioFieldPressType {
  ON_PRESS = 'ON_PRESS',
  ON_PRESS_IN = 'ON_PRESS_IN',
  ON_PRESS_OUT = 'ON_PRESS_OUT',
}

export interface RadioFieldProps {
  /** The value that this option gives the field. */
  id: string | number;
  /** False: never shows as chosen. */
  selectable?: boolean;
  /** Whether it shows as chosen while the field still holds the choice before. */
  isMarked?: boolean;
  /** Counts only where the field says nothing about editing. */
  disabled?: boolean;
  onValueChange?: (id: string | number) => void;
  onPressType?: RadioFieldPressType;
  /** The children are views rather than a text. */
  isChildrenNotText?: boolean;
  children?: ReactNode;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** The part of the gap to what stands above that takes presses too. */
const REACH = 12;

const Row = styled(Touchable)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'flex-start',
  marginTop: spacing.gutter - REACH,
  paddingVertical: REACH,
}));

const Label = styled(Text)(theme => ({ ...inputValueCss(theme), flex: 1 }));

const Content = styled(View)<{ disabled: boolean }>(({ color, opacity }, { disabled }) => ({
  flex: 1,
  backgroundColor: disabled ? color.white : 'transparent',
  opacity: disabled ? opacity.disabled : 1,
}));

/** One option of the choice that its `Form.Field` holds. */
export function RadioField(props: RadioFieldProps) {
  const {
    id,
    selectable = true,
    onValueChange,
    onPressType = RadioFieldPressType.ON_PRESS,
    children,
  } = props;
  const { accessible, accessibilityLabel, testID } = props;
  const field = use(FormFieldContext);
  if (!field) throw new Error('<RadioField /> must be wrapped with a <Form.Field> tag');

  const joinChoice = use(ChoiceContext);
  useEffect(joinChoice, [joinChoice]);

  const disabled = field.editable === undefined ? Boolean(props.disabled) : !field.editable;
  const isChosen = props.isMarked ?? (selectable && field.value === id);
  const chooseOn = (type: RadioFieldPressType) => () => {
    if (type !== onPressType) return;
    onValueChange?.(id);
    field.onValueChange(id, null);
  };
  return (
    <Row
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen, disabled }}
      aria-checked={isChosen}
      disabled={disabled}
      onPress={chooseOn(RadioFieldPressType.ON_PRESS)}
      onPressIn={chooseOn(RadioFieldPressType.ON_PRESS_IN)}
      onPressOut={chooseOn(RadioFieldPressType.ON_PRESS_OUT)}
      {...{ accessible, accessibilityLabel, testID }}
    >
      <RadioFieldImage selected={isChosen} disabled={disabled} />
      {props.isChildrenNotText ? (
        <Content disabled={disabled}>{children}</Content>
      ) : (
        <Label>{children}</Label>
      )}
    </Row>
  );
}
