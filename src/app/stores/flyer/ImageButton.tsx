import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { useTheme } from '~/app/core/theme';

interface ImageButtonProps {
  icon: string;
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

/** An icon on a dark ground */
export function ImageButton({ icon, label, onPress, disabled }: ImageButtonProps) {
  const { color } = useTheme();
  return (
    <Touchable accessibilityLabel={label} disabled={disabled} style={{ padding: 14 }} onPress={onPress}>
      <AssetImage value={icon} size="xsmall" style={{ tintColor: disabled ? color.gray : color.white }} />
    </Touchable>
  );
}
