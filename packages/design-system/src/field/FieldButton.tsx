import { useId } from 'react';
import { Animated, Pressable, type PressableProps, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { describedBy } from './describedBy';
import { FieldBox } from './FieldBox';
import { FieldLabel } from './FieldLabel';
import { HelperText } from './HelperText';
import { useFieldLook } from './useFieldLook';

export interface FieldButtonProps extends Pick<PressableProps, 'testID'> {
  label: string;
  /** As the field shows it. */
  value?: string;
  /** Says all that there is to know; else label and value do. */
  accessibilityLabel?: string;
  /** Says what is chosen, in place of the sign that there is a choice. */
  leadingIcon?: string;
  disabled?: boolean;
  /** What the value is chosen in is open. */
  expanded?: boolean;
  error?: boolean;
  helperText?: string;
  onPress: () => void;
}

/** A field whose value is chosen elsewhere, such as in a sheet. */
export function FieldButton({
  label,
  value = '',
  leadingIcon,
  disabled = false,
  expanded = false,
  error = false,
  helperText,
  accessibilityLabel = value ? `${label}: ${value}` : label,
  testID,
  onPress,
}: FieldButtonProps) {
  const { opacity, frame } = useFieldLook({ disabled, focused: expanded, error });
  const noteId = useId();
  return (
    <Animated.View style={{ opacity }}>
      <Pressable
        role="button"
        aria-expanded={expanded}
        accessibilityLabel={accessibilityLabel}
        {...describedBy(noteId, helperText)}
        testID={testID}
        disabled={disabled}
        onPress={onPress}
      >
        <FieldBox style={frame}>
          {leadingIcon && <Icon symbol={leadingIcon} size="medium" colorName="colorContent500" />}
          <Column>
            <FieldLabel raised={expanded || value !== ''} error={error}>
              {label}
            </FieldLabel>
            {/* An empty one would have no height. */}
            <Value numberOfLines={1}>{value || '\u00a0'}</Value>
          </Column>
          {!leadingIcon && <Icon symbol="zqicon-chevron-down" size="small" colorName="colorContent500" />}
        </FieldBox>
      </Pressable>
      <HelperText id={noteId} message={helperText} error={error} disabled={disabled} />
    </Animated.View>
  );
}

const Column = styled(View)(theme => ({
  flex: 1,
  minWidth: 0,
  paddingVertical: theme.spacingStackMicro,
}));

const Value = styled(BasicText)(theme => ({ fontSize: theme.fontSizeTiny }));
