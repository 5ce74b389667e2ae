import { fieldDescribedBy, type MaskChangeConfig, useMaskedText } from '@zq-bc/design-system';
import { type ReactNode, use, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { useTheme } from '~/app/core/theme';
import { FieldFrameContext, FieldLabelContext, FieldNoteContext, FormFieldContext } from '../form';
import {
  type FrameStyle,
  TextFieldLoadingStyled,
  TextFieldLoadingWrapperStyled,
  TextFieldStyled,
  TextFieldWrapperStyled,
} from './TextFieldStyled';
import { TextFieldType, type TextFieldTypeConfig } from './textFieldType';

export interface TextFieldProps
  extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'style'>,
    Pick<FrameStyle, 'slim' | 'borderWidth' | 'borderRadius' | 'initialBorderColor'> {
  /** One of `TextField.Type`; none gives a plain input. */
  type?: TextFieldTypeConfig | null;
  mask?: string;
  maskChangeConfig?: MaskChangeConfig;
  /** Told the text as it is shown, mask included. */
  onValueChange?: (text: string) => void;
  onFocusChange?: (hasFocus: boolean) => void;
  /** Shows a field that was left without errors as a success. */
  successValidation?: boolean;
  loading?: boolean;
  /** Leaves room for a button at the input's right. */
  hasRightButton?: boolean;
  center?: boolean;
  alignTop?: boolean;
  height?: number;
  /** Start text of an input outside any field; with `value` its owner holds the text. */
  initialValue?: string;
  /** Stands inside the frame, at the input's right. */
  children?: ReactNode;
}

/** Browsers and Android know other names for what iOS calls a content type. */
const autoComplete: Partial<Record<string, TextInputProps['autoComplete']>> = {
  creditCardNumber: 'cc-number',
  telephoneNumber: 'tel',
  emailAddress: 'email',
  password: 'current-password',
  newPassword: 'new-password',
  postalCode: 'postal-code',
  name: 'name',
  none: 'off',
};

function TextFieldRoot(props: TextFieldProps) {
  const { type, mask, maskChangeConfig, onValueChange, onFocusChange, successValidation, loading, ...rest } =
    props;
  const label = use(FieldLabelContext);
  const {
    slim,
    borderWidth,
    borderRadius,
    initialBorderColor,
    initialValue,
    children,
    editable = true,
    accessibilityLabel = label,
    ...input
  } = rest;
  const { color } = useTheme();
  const field = use(FormFieldContext);
  const frame = use(FieldFrameContext);
  const note = use(FieldNoteContext);
  const [own, setOwn] = useState(initialValue ?? '');
  const [hasOwnFocus, setHasOwnFocus] = useState(false);
  const value = String((field ? field.value : (props.value ?? own)) ?? '');

  const masked = useMaskedText(
    {
      mask: mask ?? type?.mask,
      type: mask ? undefined : type?.type,
      maskChangeConfig: maskChangeConfig ?? type?.maskChangeConfig,
    },
    value,
  );
  const placeholder = props.placeholder || type?.placeholder;
  const textContentType = props.textContentType ?? type?.textContentType;
  const isEditable = field?.editable ?? editable;
  const hasError = Boolean(field?.errors.length);

  const change = (typed: string) => {
    const text = masked.mask(typed);
    setOwn(text);
    onValueChange?.(text);
    field?.onValueChange(text);
  };
  const changeFocus = (hasFocus: boolean) => {
    setHasOwnFocus(hasFocus);
    onFocusChange?.(hasFocus);
    field?.onFocusChange(hasFocus);
  };
  return (
    <TextFieldWrapperStyled
      hasError={hasError}
      editable={isEditable}
      info={frame.infoValidation}
      success={Boolean((successValidation || frame.successValidation) && field?.touched && !hasError)}
      focus={field ? field.focus : hasOwnFocus}
      slim={slim ?? frame.slim}
      {...{ borderWidth, borderRadius, initialBorderColor }}
    >
      <TextFieldStyled
        accessibilityLabel={accessibilityLabel}
        {...fieldDescribedBy(note.id, note.text, { ...input, accessibilityLabel, placeholder, value })}
        underlineColorAndroid="transparent"
        placeholderTextColor={color.gray}
        selectionColor={color.accessory2 + color.alpha}
        keyboardType={type?.keyboard}
        autoComplete={textContentType && autoComplete[textContentType]}
        submitBehavior={props.multiline ? undefined : 'blurAndSubmit'}
        onSubmitEditing={field?.onSubmitEditing ?? undefined}
        {...input}
        ref={element => {
          masked.input.current = element;
          field?.onTextInputRef(element);
        }}
        textContentType={textContentType}
        placeholder={placeholder}
        editable={isEditable}
        aria-invalid={hasError}
        value={value}
        onChangeText={change}
        onFocus={event => {
          changeFocus(true);
          props.onFocus?.(event);
        }}
        onBlur={event => {
          changeFocus(false);
          props.onBlur?.(event);
        }}
      />
      {children}
      {loading && (
        <TextFieldLoadingWrapperStyled>
          <TextFieldLoadingStyled size="small" color={color.secondary} />
        </TextFieldLoadingWrapperStyled>
      )}
    </TextFieldWrapperStyled>
  );
}

/** The app's text input; inside a `Form.Field` it shows and changes the field's value. */
export const TextField = Object.assign(TextFieldRoot, { Type: TextFieldType });
