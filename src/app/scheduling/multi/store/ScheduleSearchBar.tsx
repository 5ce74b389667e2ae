import { type ReactNode, type Ref, use } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { frameLine } from '~/app/components/field-label';
import { type FieldStore, Form, FormFieldContext, type FormFieldProps } from '~/app/components/form';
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

const Frame = styled(View)<{ disabled?: boolean; focus?: boolean }>((theme, { disabled, focus }) => ({
  minHeight: theme.fieldHeight,
  flexDirection: 'row',
  alignItems: 'center',
  overflow: 'hidden',
  paddingLeft: 12,
  borderWidth: theme.border.width,
  borderColor: theme.color.grayLight,
  ...(focus && frameLine(theme, { focus })),
  borderRadius: theme.fieldHeight / 2,
  backgroundColor: disabled ? theme.color.grayXLight : theme.color.white,
}));

/** Around what is typed into: it shows the focus in its field's place. */
const FieldFrame = ({ children }: { children: ReactNode }) => (
  <Frame focus={use(FormFieldContext)?.focus}>{children}</Frame>
);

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
      <FieldFrame>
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
      </FieldFrame>
    </Form.Field>
  );
}
