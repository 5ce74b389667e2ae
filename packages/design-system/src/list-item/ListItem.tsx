import { Animated, Pressable, type PressableProps, View } from 'react-native';
import { Button, type ButtonProps } from '../button/Button';
import { AnimatedIcon } from '../icon/Icon';
import { Checkbox, type CheckboxProps } from '../selection/Checkbox';
import { Radio, type RadioProps } from '../selection/Radio';
import { Switch, type SwitchProps } from '../selection/Switch';
import { blend } from '../shared/motion';
import { useLargeText } from '../shared/useLargeText';
import { type PressEvents, usePressLevel } from '../shared/usePressLevel';
import { AnimatedBasicText } from '../theme/BasicText';
import { convertRGBToRGBA } from '../theme/colors';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';
import { BottomLine } from './BottomLine';
import { GenericTag } from './GenericTag';

export interface ListItemProps extends PressEvents, Pick<PressableProps, 'accessibilityLabel' | 'testID'> {
  label?: string;
  description?: string;
  /** Gives way to the chevron of `withActionIcon`. */
  secondaryText?: string;
  iconName?: string;
  checkboxProps?: CheckboxProps;
  radioProps?: RadioProps;
  withActionIcon?: boolean;
  linkProps?: { text: string };
  switchProps?: SwitchProps;
  tagProps?: { label: string };
  /** Of the "more" button that follows the tag. */
  buttonProps?: ButtonProps;
  disabled?: boolean;
}

/** Phones read the control's name alone. */
const namedByControl = { accessible: false, importantForAccessibility: 'no' } as const;

export function ListItem({
  label,
  description,
  secondaryText,
  iconName,
  checkboxProps,
  radioProps,
  withActionIcon = false,
  linkProps,
  switchProps,
  tagProps,
  buttonProps,
  disabled = false,
  accessibilityLabel,
  testID,
  onPress,
  onPressIn,
  onPressOut,
}: ListItemProps) {
  const theme = useTokens();
  const isLarge = useLargeText();
  const { level, ...pressEvents } = usePressLevel(disabled, { onPressIn, onPressOut }, 0);
  const off = convertRGBToRGBA(theme.colorContent400, 0.48);
  const pressedGround = convertRGBToRGBA(theme.colorBrand500, theme.opacityLevelWeakest);
  const accent = blend(level, [off, theme.colorBrand500, theme.colorBrand900]);
  const strong = blend(level, [off, theme.colorContent900, theme.colorContent900]);
  const quiet = blend(level, [off, theme.colorContent500, theme.colorContent500]);

  const hasLeadingControl = Boolean(checkboxProps || radioProps);
  const hasControls = Boolean(hasLeadingControl || switchProps || tagProps);
  // Checkboxes, chevrons and buttons bring room of their own.
  const insetLeft = Boolean(iconName) || !hasLeadingControl;
  const insetRight = !(withActionIcon || linkProps || tagProps);
  // Under the label, which stands behind an icon or a control.
  const descriptionStart = hasLeadingControl ? 56 : iconName ? 48 : 16;
  const isTall = Boolean(iconName || withActionIcon || linkProps);
  const secondary = secondaryText && !withActionIcon && (
    <AnimatedBasicText style={{ color: quiet }}>{secondaryText}</AnimatedBasicText>
  );
  const chevron = <AnimatedIcon symbol="zqicon-chevron-right" size="medium" color={accent} />;

  return (
    <Pressable
      {...pressEvents}
      // A button may hold no other control, and screen readers find none inside an accessible area.
      role={hasControls ? undefined : 'button'}
      accessible={!hasControls}
      // Beside a box or a radio button the row only makes its area larger.
      tabIndex={hasLeadingControl || (hasControls && !onPress) ? -1 : undefined}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
    >
      <Animated.View style={{ backgroundColor: blend(level, ['transparent', 'transparent', pressedGround]) }}>
        <TopLine insetLeft={insetLeft} insetRight={insetRight}>
          {iconName && <AnimatedIcon symbol={iconName} size="medium" color={accent} />}
          {checkboxProps && (
            <Checkbox
              accessibilityLabel={label}
              {...checkboxProps}
              disabled={disabled || checkboxProps.disabled}
            />
          )}
          {radioProps && (
            <Radio accessibilityLabel={label} {...radioProps} disabled={disabled || radioProps.disabled} />
          )}
          <LabelBox isTall={isTall}>
            <Label
              isRegular={hasLeadingControl}
              {...(hasLeadingControl && namedByControl)}
              style={{ color: strong }}
            >
              {label}
            </Label>
            {isLarge && secondary}
          </LabelBox>
          {!isLarge && secondary}
          {withActionIcon && chevron}
          {linkProps && (
            <Side>
              <LinkText style={{ color: accent }}>{linkProps.text}</LinkText>
              {chevron}
            </Side>
          )}
          {switchProps && (
            <Switch accessibilityLabel={label} {...switchProps} disabled={disabled || switchProps.disabled} />
          )}
          {tagProps && (
            <Side>
              <GenericTag label={tagProps.label} style={{ opacity: blend(level, [0.48, 1, 1]) }} />
              <Button
                accessibilityLabel="Mais opções"
                {...buttonProps}
                iconName="zqicon-more-vertical"
                size="small"
                styleType="icon-only"
                disabled={disabled || buttonProps?.disabled}
              />
            </Side>
          )}
        </TopLine>
        {description ? (
          <Description style={{ color: quiet, paddingLeft: descriptionStart }}>{description}</Description>
        ) : null}
      </Animated.View>
      <BottomLine />
    </Pressable>
  );
}

const TopLine = styled(View)<{ insetLeft: boolean; insetRight: boolean }>(
  (theme, { insetLeft, insetRight }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacingInlineMicro,
    minHeight: 56,
    paddingLeft: insetLeft ? theme.spacingInlineTiny : theme.spacingInlineNano,
    paddingRight: insetRight ? theme.spacingInlineTiny : theme.spacingInlineMicro,
  }),
);

const LabelBox = styled(View)<{ isTall: boolean }>((theme, { isTall }) => ({
  flex: 1,
  paddingVertical: isTall ? theme.spacingStackTiny : theme.spacingStackMicro,
}));

const Label = styled(AnimatedBasicText)<{ isRegular: boolean }>((theme, { isRegular }) => ({
  fontSize: theme.fontSizeTiny,
  fontWeight: isRegular ? theme.fontWeightRegular : theme.fontWeightMedium,
}));

const Side = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacingInlineNano,
}));

const LinkText = styled(AnimatedBasicText)(theme => ({ fontWeight: theme.fontWeightBold }));

const Description = styled(AnimatedBasicText)(theme => ({
  paddingRight: theme.spacingInlineTiny,
  paddingBottom: theme.spacingStackTiny,
}));
