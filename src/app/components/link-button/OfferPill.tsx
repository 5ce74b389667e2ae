import { Pressable, Text, View } from 'react-native';
import { styled } from '~/app/core/theme';
import type { LinkButtonProps } from './LinkButton';

interface Bonus {
  isBonus?: boolean;
}

const Pill = styled(View)<Bonus>(({ color, border, buttonHeight }, { isBonus }) => {
  return {
    width: '100%',
    minWidth: '50%',
    minHeight: buttonHeight.small,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radiusLarge,
    backgroundColor: isBonus ? color.zivo.bonus : color.brand.lightest,
  };
});

const Label = styled(Text)<Bonus>(({ color, fontFamily, fontSize }, { isBonus }) => ({
  textAlign: 'center',
  fontFamily: fontFamily.OpenSans.medium,
  fontSize: fontSize.small,
  color: isBonus ? color.white : color.zivo.highlight,
}));

/** The soft pill under an active offer. */
export function OfferPill({ children, text, onTap, isBonus, ...props }: LinkButtonProps) {
  const { accessible, accessibilityLabel, testID } = props;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onTap}
      style={{ alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' }}
      {...{ accessible, accessibilityLabel, testID }}
    >
      <Pill isBonus={isBonus}>
        <Label isBonus={isBonus} numberOfLines={1}>
          {children ?? text}
        </Label>
      </Pill>
    </Pressable>
  );
}
