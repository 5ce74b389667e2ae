import { View, type ViewProps } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';

interface RadioLook {
  selected?: boolean;
  disabled?: boolean;
  /** Its colour while it is chosen, where that isn't the usual one */
  tint?: string;
}

const markColor = ({ color }: AppTheme, { selected, disabled, tint }: RadioLook, unselected: string) => {
  if (!selected) return unselected;
  return disabled ? color.disabled : (tint ?? color.secondary);
};

const Ring = styled(View)<RadioLook>((theme, look) => ({
  width: 20,
  height: 20,
  marginRight: theme.spacing.gutter,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 10,
  borderWidth: theme.border.width,
  borderColor: markColor(theme, look, look.disabled ? theme.color.disabled : theme.color.grayDark),
}));

const Dot = styled(View)<RadioLook>((theme, look) => ({
  width: 12,
  height: 12,
  borderRadius: 6,
  backgroundColor: markColor(theme, look, 'transparent'),
}));

/** A radio's bullet, also as a mark of a chosen card. */
export function RadioFieldImage({ selected, disabled, tint, ...props }: RadioLook & ViewProps) {
  const look = { selected, disabled, tint };
  return (
    <Ring {...look} {...props}>
      <Dot {...look} />
    </Ring>
  );
}
