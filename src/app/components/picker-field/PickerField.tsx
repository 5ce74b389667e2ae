import { describedBy } from '@zq-bc/design-system';
import { use, useState } from 'react';
import { Platform } from 'react-native';
import { useTheme } from '~/app/core/theme';
import { FieldLabelContext, FieldNoteContext } from '../form';
import { TextFieldLoadingStyled, TextFieldLoadingWrapperStyled } from '../text-field';
import { PickerSelection } from './PickerSelection';
import {
  PickerFieldChevronStyled,
  PickerFieldPlaceholderStyled,
  PickerFieldStyled,
  PickerFieldValueStyled,
  PickerViewStyled,
} from './PickerStyled';
import { PickerWindowIOS } from './PickerWindowIOS';
import { type PickerOwner, type PickerValue, usePicker } from './usePicker';

export interface PickerFieldProps extends PickerOwner {
  placeholder?: string;
  /** iOS: told when the window opens or closes through the field. */
  onTap?: () => void;
  onBlur?: () => void;
  loading?: boolean;
  /** Counts only where the form field says nothing about editing. */
  disabled?: boolean;
  borderWidth?: number;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** Android's drop-down brings its arrow; a browser's wouldn't match the other fields. */
const isBrowser = Platform.OS === 'web';

function Loading() {
  return (
    <TextFieldLoadingWrapperStyled>
      <TextFieldLoadingStyled size="small" color={useTheme().color.secondary} />
    </TextFieldLoadingWrapperStyled>
  );
}

/** Chooses one of a few entries: by the system's drop-down, or on iOS by a wheel at the bottom of the screen. */
export function PickerField(props: PickerFieldProps) {
  const { items, placeholder, onTap, onBlur, loading, accessible, testID } = props;
  const { field, chosen, accept } = usePicker(props);
  const label = use(FieldLabelContext);
  const note = use(FieldNoteContext);
  const [visible, setVisible] = useState(false);
  const disabled = field?.editable === undefined ? Boolean(props.disabled) : !field.editable;
  const accessibilityLabel = props.accessibilityLabel ?? label;

  const close = (value?: PickerValue) => {
    field?.onFocusChange(false, value);
    setVisible(false);
    onBlur?.();
  };
  const frame = {
    disabled,
    hasError: Boolean(field?.errors.length),
    focus: Boolean(field?.focus),
    borderWidth: props.borderWidth,
  };

  if (Platform.OS !== 'ios') {
    const choose = (value: PickerValue) => {
      if (accept(value)) close(value);
    };
    return (
      <PickerViewStyled {...frame}>
        {loading ? (
          <PickerFieldStyled disabled>
            <Loading />
          </PickerFieldStyled>
        ) : (
          <>
            <PickerSelection
              value={chosen?.value ?? null}
              enabled={!disabled}
              onValueChange={choose}
              {...{ items, placeholder, accessibilityLabel, testID }}
              {...describedBy(note.id, note.text)}
            />
            {isBrowser && !disabled && <PickerFieldChevronStyled value="icon.atomic.chevronDown" />}
          </>
        )}
      </PickerViewStyled>
    );
  }

  const toggle = () => {
    onTap?.();
    field?.onFocusChange(!visible);
    setVisible(!visible);
    if (visible) onBlur?.();
  };
  /** The wheel stands on the first entry while none is chosen, so that one is meant. */
  const confirm = () => {
    const first = items[0];
    close(chosen || !first ? undefined : accept(first.value)?.value);
  };
  return (
    <PickerViewStyled {...frame}>
      <PickerFieldStyled
        disabled={disabled || loading}
        onPress={toggle}
        accessibilityValue={{ text: chosen?.label ?? placeholder }}
        {...describedBy(note.id, note.text)}
        {...{ accessible, accessibilityLabel, testID }}
      >
        {chosen ? (
          <PickerFieldValueStyled numberOfLines={1}>{chosen.label}</PickerFieldValueStyled>
        ) : (
          <PickerFieldPlaceholderStyled numberOfLines={1}>{placeholder}</PickerFieldPlaceholderStyled>
        )}
        {loading && <Loading />}
        {!loading && !disabled && <PickerFieldChevronStyled value="icon.atomic.chevronDown" />}
      </PickerFieldStyled>
      <PickerWindowIOS
        accessibilityLabel={accessibilityLabel}
        visible={visible}
        disabled={loading}
        onTapMask={toggle}
        onOk={confirm}
        onRequestClose={() => close()}
      >
        <PickerSelection
          value={chosen?.value ?? null}
          items={items}
          onValueChange={accept}
          {...{ accessibilityLabel }}
        />
      </PickerWindowIOS>
    </PickerViewStyled>
  );
}
