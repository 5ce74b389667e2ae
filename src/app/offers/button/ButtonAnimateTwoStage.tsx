import { useNotedStage } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Spinner } from '~/app/components/spinner';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { type AppTheme, styled, useTheme } from '~/app/core/theme';

interface Look {
  type: 'highlight' | 'coupon';
  /** The second stage's look. */
  outlined?: boolean;
  hasError?: boolean;
}

interface ButtonAnimateTwoStageProps extends Look {
  text: string;
  /** Ends the first stage: a tap now runs `onTapTwoStage`. */
  disabled?: boolean;
  onTap?: () => void;
  onTapTwoStage?: () => void;
  expanded?: boolean;
  small?: boolean;
  loading?: boolean;
  loadingButton?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

function colorsOf({ color }: AppTheme, { type, outlined }: Look) {
  const own = type === 'coupon' ? color.coupon : color.zivo.highlight;
  if (!outlined) return { background: own, border: own, label: color.white };
  const soft = color.brand.lightest;
  return type === 'coupon'
    ? { background: color.white, border: own, label: own }
    : { background: soft, border: soft, label: own };
}

/** A button with two actions, one after the other, such as to activate something and then to use it. */
export function ButtonAnimateTwoStage(props: ButtonAnimateTwoStageProps) {
  const { text, disabled, onTap, onTapTwoStage, loading, loadingButton, type, hasError } = props;
  const { accessibilityLabel = text, testID, expanded, small } = props;
  const outlined = props.outlined ?? disabled;
  const { label } = colorsOf(useTheme(), { type, outlined });
  useNotedStage(disabled);
  const isBusy = Boolean(loading || loadingButton);
  return (
    <Area
      {...{ type, outlined, hasError, expanded, small, accessibilityLabel, testID }}
      accessibilityState={{ busy: isBusy, disabled: isBusy }}
      disabled={isBusy}
      onPress={disabled ? onTapTwoStage : onTap}
    >
      <View style={{ opacity: isBusy ? 0 : 1 }}>
        <Label style={{ color: label }}>{text}</Label>
      </View>
      {isBusy && <Spinner color={label} style={{ position: 'absolute' }} />}
    </Area>
  );
}

const Area = styled(Touchable)<Look & { expanded?: boolean; small?: boolean }>((theme, props) => {
  const { background, border } = colorsOf(theme, props);
  return {
    minWidth: '50%',
    minHeight: props.small ? theme.buttonHeight.small : theme.buttonHeight.default,
    alignSelf: props.expanded ? 'stretch' : undefined,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.spacing.small,
    paddingVertical: theme.spacing.small,
    borderWidth: 1,
    borderColor: props.hasError ? theme.color.alert : border,
    borderRadius: theme.border.radius,
    backgroundColor: background,
  };
});

const Label = styledText('small', 'bold', { textAlign: 'center' });
