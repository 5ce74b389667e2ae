import { Announced, TitleFocus } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import type { FieldValidator } from '~/app/components/form';
import { Form } from '~/app/components/form';
import { TextField, type TextFieldProps } from '~/app/components/text-field';
import { Touchable } from '~/app/components/touchable';
import { Body, Bold, H1, InputCaptionError } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { Recipe, SetForm } from './recipe';

/** Says which of the three steps this is. */
export const Stepper = ({ counter }: { counter: number }) => (
  <Tag>
    <Bold>{`PASSO ${counter} DE 3`}</Bold>
  </Tag>
);

interface ChoiceProps {
  icon?: string;
  title: string;
  text: string;
  onPress: () => void;
}

/** One way to go on. */
export const Choice = ({ icon, title, text, onPress }: ChoiceProps) => (
  <Row accessibilityRole="button" accessibilityLabel={`${title}. ${text}`} onPress={onPress}>
    {icon && <AssetImage value={icon} size="small" />}
    <View style={{ flex: 1 }}>
      <Bold>{title}</Bold>
      <Body>{text}</Body>
    </View>
    <AssetImage value="icon.custom.arrowCircleRight" size="xsmall" />
  </Row>
);

interface RecipeFieldProps extends Pick<TextFieldProps, 'type' | 'placeholder' | 'autoCapitalize'> {
  name: keyof Recipe;
  label: string;
  initialValue?: string;
  setForm: SetForm;
  validators: readonly FieldValidator[];
}

export const RecipeField = ({
  name,
  label,
  initialValue,
  setForm,
  validators,
  ...input
}: RecipeFieldProps) => (
  <Form.Field
    name={name}
    initialValue={initialValue}
    validators={validators}
    onValueChange={(value: string) => setForm(name, value)}
  >
    <InputLabelOverField label={label}>
      <TextField placeholder=" " {...input} />
    </InputLabelOverField>
  </Form.Field>
);

/** Why the last try came to nothing. The app's messages lie under the window that this stands in. */
export const Failure = ({ message }: { message?: string }) =>
  message ? (
    <Announced>
      <InputCaptionError>{message}</InputCaptionError>
    </Announced>
  ) : null;

/** What the window shows now, which screen readers wouldn't notice. */
export function StepTitle(props: { children: string; center?: boolean }) {
  if (Platform.OS !== 'web') {
    return (
      <TitleFocus>
        <H1 {...props} />
      </TitleFocus>
    );
  }
  return (
    <Announced text={props.children}>
      <View>
        <H1 {...props} />
      </View>
    </Announced>
  );
}

interface FormStepProps {
  counter?: number;
  title: string;
  nextText?: string;
  isDisabled?: boolean;
  failure?: string;
  onBack: () => void;
  /** Called once every field is right. */
  onNext: () => void;
  children: ReactNode;
}

/** Names what an answer said of a field. Asked again, it may say something else. */
export const ANSWERED = 'answered';

/** A step with fields, and the ways back and on. */
export function FormStep({
  counter,
  title,
  nextText = Localized.strings.general.next,
  isDisabled,
  ...props
}: FormStepProps) {
  const { failure, onBack, onNext, children } = props;
  return (
    <Form onSubmit={({ error }) => Object.values(error).every(({ name }) => name === ANSWERED) && onNext()}>
      <Column>
        {counter && <Stepper counter={counter} />}
        <StepTitle>{title}</StepTitle>
        {children}
        <Failure message={failure} />
        <Buttons>
          <Half>
            <Button.Primary
              outlined
              expanded
              noMinWidth
              text={Localized.strings.general.back}
              onTap={onBack}
            />
          </Half>
          <Half>
            <Form.Submit>
              <Button.Primary expanded noMinWidth text={nextText} disabled={isDisabled} />
            </Form.Submit>
          </Half>
        </Buttons>
      </Column>
    </Form>
  );
}

export const Column = styled(View)(({ spacing }) => ({ gap: spacing.medium, padding: spacing.medium }));
const Tag = styled(View)(({ border, color, spacing }) => ({
  alignSelf: 'flex-start',
  paddingHorizontal: spacing.small,
  paddingVertical: 2,
  borderRadius: border.radiusSmall,
  backgroundColor: color.grayXLight,
}));
const Row = styled(Touchable)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.medium,
  minHeight: 64,
  paddingVertical: spacing.small,
}));
const Buttons = styled(View)({ flexDirection: 'row', columnGap: 12 });
const Half = styled(View)({ flex: 1 });
