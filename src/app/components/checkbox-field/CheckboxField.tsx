import { type ReactNode, use, useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { FormFieldContext } from '../form';
import { Touchable } from '../touchable';
import { inputValueCss } from '../typography';

type Radius = Extract<keyof AppTheme['border'], `radius${string}`>;

export interface CheckboxFieldProps {
  /** Its entry in the list that a form field holds. */
  id?: string | number;
  /** State that the owner holds, outside a form. */
  checked?: boolean;
  /** Start state, outside a form. */
  initialChecked?: boolean;
  onValueChange?: (id: string | number | undefined, isTicked: boolean) => void;
  disabled?: boolean;
  /** Name of the box's corner radius in the theme. */
  radius?: Radius;
  children?: ReactNode;
  /** Turns the text into a title with this under it. */
  description?: string;
  accessibilityLabel?: string;
  testID?: string;
}

interface BoxLook {
  isTicked: boolean;
  disabled?: boolean;
  radius?: Radius;
}

const fillColor = ({ color }: AppTheme, { isTicked, disabled }: BoxLook) => {
  if (!isTicked) return 'transparent';
  return disabled ? color.grayDark : color.secondary;
};

const Row = styled(Touchable)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: spacing.medium,
}));

const Box = styled(View)<BoxLook>((theme, look) => ({
  width: 20,
  height: 20,
  marginRight: theme.spacing.small,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  borderWidth: look.isTicked ? 0 : theme.border.width,
  borderColor: look.disabled ? theme.color.disabled : theme.color.grayDark,
  borderRadius: theme.border[look.radius ?? 'radiusSmall'],
  backgroundColor: fillColor(theme, look),
}));

const Lightener = styled(View)(({ color, opacity }) => ({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  opacity: opacity.secondary,
  backgroundColor: color.white,
}));

const Tick = styled(AssetImage)<BoxLook>((theme, look) => ({
  width: 16,
  height: 16,
  tintColor: fillColor(theme, look),
}));

interface TextLook {
  disabled?: boolean;
}

const Value = styled(Text)(theme => ({ ...inputValueCss(theme), flex: 1 }));
const Column = styled(View)(({ spacing }) => ({ flex: 1, marginLeft: spacing.xSmall }));
const Title = styled(Text)<TextLook>(({ color, fontFamily, fontSize }, { disabled }) => ({
  fontFamily: fontFamily.OpenSans.bold,
  fontSize: fontSize.small,
  color: disabled ? color.disabled : color.black,
}));
const Description = styled(Text)<TextLook>(({ color, fontFamily, fontSize, spacing }, { disabled }) => ({
  marginTop: spacing.xSmall,
  fontFamily: fontFamily.OpenSans.regular,
  fontSize: fontSize.xSmall,
  color: disabled ? color.disabled : color.grayDark,
}));

/** What the field around it says, else what its owner or its own state says. */
function useTicked({ id, checked, initialChecked }: CheckboxFieldProps) {
  const field = use(FormFieldContext);
  const [own, setOwn] = useState(() => {
    if (initialChecked !== undefined && checked !== undefined) {
      throw new Error('<CheckboxField /> takes either initialChecked or checked, not both');
    }
    if (field && (initialChecked !== undefined || checked !== undefined)) {
      throw new Error(
        '<CheckboxField /> inside a <Form.Field> takes its state from the field, not from its own props',
      );
    }
    return initialChecked ?? checked ?? false;
  });
  const isListed = Array.isArray(field?.value) && field.value.includes(id);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it reports itself once, when it appears
  useEffect(() => {
    if (isListed) field?.onValueChange([id], true);
  }, []);

  return { field, isTicked: field ? isListed : (checked ?? own), setOwn };
}

/** A checkbox with its text. Several in one `Form.Field` make a group whose value lists the ticked ids. */
export function CheckboxField(props: CheckboxFieldProps) {
  const { id, onValueChange, disabled, radius, children, description, accessibilityLabel, testID } = props;
  const { field, isTicked, setOwn } = useTicked(props);
  const look = { isTicked, disabled, radius };

  const press = () => {
    onValueChange?.(id, !isTicked);
    field?.onValueChange([id], !isTicked);
    setOwn(!isTicked);
  };
  return (
    <Row
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isTicked, disabled }}
      aria-checked={isTicked}
      disabled={disabled}
      onPress={press}
      {...{ accessibilityLabel, testID }}
    >
      <Box {...look}>
        <Lightener />
        {isTicked && <Tick value="icon.atomic.check" {...look} />}
      </Box>
      {children && description ? (
        <Column>
          <Title disabled={disabled}>{children}</Title>
          <Description disabled={disabled}>{description}</Description>
        </Column>
      ) : (
        <Value>{children}</Value>
      )}
    </Row>
  );
}
