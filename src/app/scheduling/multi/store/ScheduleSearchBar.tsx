import type { Ref } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { type FieldStore, Form, type FormFieldProps } from '~/app/components/form';
import { TextField, type TextFieldProps } from '~/app/components/text-field';
import { Body } from '~/app/components/typography';
import { styled, useTheme } from '~/app/core/theme';

interface ScheduleSearchBarProps
  extends Omit<TextFieldProps, 'onValueChange' | 'value'>,
    Pick<FormFieldProps, 'validators'> {
  name: string;
  onValueChange: (text: string) => void;
  /** Then nothing can be typed. */
  disabled?: boolean;
  /** For `clear()` */
  ref?: Ref<Pick<FieldStore, 'clear'>>;
}

const Frame = styled(View)<{ disabled: boolean }>(({ border, color, fieldHeight }, { disabled }) => ({
  minHeight: fieldHeight,
  flexDirection: 'row',
  alignItems: 'center',
  overflow: 'hidden',
  paddingLeft: 12,
  borderWidth: border.width,
  borderRadius: fieldHeight / 2,
  borderColor: color.grayLight,
  backgroundColor: disabled ? color.grayXLight : color.white,
}));

/** Takes what to look for. */
export function ScheduleSearchBar(props: ScheduleSearchBarProps) {
  const { name, validators, onValueChange, placeholder = '', disabled = false, ref, ...input } = props;
  const { color } = useTheme();
  const icon = (type: string) => (
    <AssetImage value="icon.schedule.searchSchedule" size="xsmall" type={type} />
  );
  if (disabled)
    return (
      <Frame disabled>
        {icon(color.gray)}
        <Body noGutter type="gray" style={{ marginLeft: 8 }}>
          {placeholder}
        </Body>
      </Frame>
    );
  return (
    <Form.Field
      name={name}
      validators={validators}
      fieldRef={ref as Ref<FieldStore>}
      onValueChange={onValueChange}
    >
      <Frame disabled={false}>
        {icon(color.brand.pure)}
        <View style={{ flex: 1 }}>
          <TextField
            borderWidth={0}
            role="searchbox"
            accessibilityLabel={placeholder}
            returnKeyType="search"
            placeholder={placeholder}
            {...input}
          />
        </View>
      </Frame>
    </Form.Field>
  );
}
