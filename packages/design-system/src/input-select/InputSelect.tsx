import { useEffect, useEffectEvent, useId, useState } from 'react';
import { Animated, Platform, Pressable, type TextInputProps, View } from 'react-native';
import { fieldDescribedBy } from '../field/describedBy';
import { FieldBox, FieldInput } from '../field/FieldBox';
import { FieldLabel } from '../field/FieldLabel';
import { HelperText } from '../field/HelperText';
import { useFieldLook } from '../field/useFieldLook';
import { Icon } from '../icon/Icon';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { OptionMenu } from './OptionMenu';
import { matchingOptions, type SelectOption } from './options';

const NAME = 'Selecione uma opção';
const EMPTY: SelectOption = { label: '', value: '' };
/** What Android's one-line field shows of a text before it cuts it without a mark. */
const VISIBLE_ON_ANDROID = 18;

export interface SelectChange {
  value: string;
  /** The field's own label. */
  label: string;
  /** The label of the chosen option. */
  name: string;
}

export interface InputSelectProps {
  options: readonly SelectOption[];
  label?: string;
  disabled?: boolean;
  error?: boolean;
  /** Told of every choice, and with empty texts at first show and whenever the field has been emptied. */
  onChange?: (change: SelectChange) => void;
  onFocus?: TextInputProps['onFocus'];
  messageHelperText?: string;
  iconHelperText?: string;
}

export function InputSelect({
  options,
  label,
  disabled = false,
  error = false,
  onChange,
  onFocus,
  messageHelperText,
  iconHelperText,
}: InputSelectProps) {
  const [isOpen, setOpen] = useState(false);
  const [current, setCurrent] = useState(EMPTY);
  const [focused, setFocused] = useState(false);
  const showsError = error && !disabled;
  const { opacity, frame } = useFieldLook({ disabled, focused, error: showsError });

  const [wasDisabled, setWasDisabled] = useState(disabled);
  if (wasDisabled !== disabled) {
    setWasDisabled(disabled);
    setCurrent(EMPTY);
    setOpen(false);
  }

  const isEmpty = current.label === '';
  const reportEmpty = useEffectEvent(() => onChange?.({ value: '', label: '', name: '' }));
  useEffect(() => {
    if (isEmpty) reportEmpty();
  }, [isEmpty]);

  const toggle = () => setOpen(!isOpen);
  const noteId = useId();
  const note = messageHelperText || (error ? 'Error message' : undefined);

  return (
    <Container style={{ opacity, zIndex: isOpen ? 999 : 0 }}>
      <MenuHolder>
        <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={toggle}>
          <FieldBox style={{ ...frame, minHeight: 52 }}>
            <Column>
              {label && (
                <FieldLabel raised={isOpen || !isEmpty} error={showsError}>
                  {label}
                </FieldLabel>
              )}
              <FieldInput
                role="combobox"
                aria-expanded={isOpen}
                accessibilityLabel={NAME}
                aria-invalid={showsError}
                {...fieldDescribedBy(noteId, note, { accessibilityLabel: NAME, value: current.label })}
                value={current.label}
                editable={!disabled}
                onPress={toggle}
                onChangeText={text => setCurrent(text ? { ...current, label: text } : EMPTY)}
                onFocus={event => {
                  onFocus?.(event);
                  setFocused(true);
                }}
              />
            </Column>
            {Platform.OS === 'android' && current.label.length > VISIBLE_ON_ANDROID && (
              <BasicText>...</BasicText>
            )}
            {!isEmpty && (
              <Pressable
                role="button"
                accessibilityLabel="Limpar"
                hitSlop={14}
                onPress={() => setCurrent(EMPTY)}
              >
                <Icon symbol="zqicon-dismiss-circle-outline" size="small" colorName="colorBackground500" />
              </Pressable>
            )}
            {showsError && (
              <Icon symbol="zqicon-warning-circle" size="medium" colorName="colorFeedbackNegative500" />
            )}
            <Icon
              symbol={isOpen ? 'zqicon-chevron-up' : 'zqicon-chevron-down'}
              size="small"
              colorName={disabled ? 'colorBackground300' : 'colorBackground500'}
            />
          </FieldBox>
        </Pressable>
        <OptionMenu
          inputValue={current}
          optionsList={matchingOptions(options, current.label)}
          isOpen={isOpen}
          handleOptionClick={(value, name) => {
            setOpen(false);
            setCurrent({ label: name, value });
            onChange?.({ value, label: label ?? '', name });
          }}
        />
      </MenuHolder>
      <HelperText id={noteId} disabled={disabled} message={note} error={showsError} icon={iconHelperText} />
    </Container>
  );
}

const Container = styled(Animated.View)({ width: '100%' });

/** The menu hangs from the field, over the line below it. */
const MenuHolder = styled(View)({ zIndex: 1 });

const Column = styled(View)(theme => ({ flex: 1, minWidth: 0, paddingVertical: theme.spacingStackNano }));
