import { Icon } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { Touchable } from '~/app/components/touchable';
import { styled, useTheme } from '~/app/core/theme';
import { ScheduleHeaderTitle } from '../../components';

interface ScheduleSearchMethodProps {
  title: string;
  icon?: string;
  /** What is looked by now; a press changes that. */
  label?: string;
  onPress?: () => void;
}

const Field = styled(Touchable)(({ border, color, fieldHeight, spacing }) => ({
  minHeight: fieldHeight,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
  paddingHorizontal: spacing.medium,
  borderRadius: border.radiusLarge,
  backgroundColor: color.grayXLight,
}));

const Label = styled(Text)(({ color, fontFamily, fontSize }) => ({
  maxWidth: '90%',
  color: color.grayXDark,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.medium,
}));

/** Asks how to look for a store, and shows how that is done. */
export function ScheduleSearchMethod({ title, icon, label, onPress }: ScheduleSearchMethodProps) {
  const { color } = useTheme();
  return (
    <>
      <ScheduleHeaderTitle content={title} />
      {label && (
        <>
          <VSeparator />
          <Field onPress={onPress}>
            {icon && <Icon symbol={icon} size="large" color={color.brand.pure} />}
            <Label numberOfLines={1}>{label}</Label>
          </Field>
        </>
      )}
    </>
  );
}
