import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Body } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface RemoveButtonProps {
  /** What is removed, for screen readers. */
  label: string;
  onPress: () => void;
}

export const RemoveButton = ({ label, onPress }: RemoveButtonProps) => (
  <Corner
    accessibilityRole="button"
    accessibilityLabel={`${Localized.strings.general.remove} ${label}`}
    onPress={onPress}
  >
    <AssetImage value="icon.custom.remove" size="xsmall" />
  </Corner>
);

/** An attached file by its name. */
export const FileRow = ({ name, onRemove }: { name: string; onRemove?: () => void }) => (
  <Row>
    <AssetImage value="icon.custom.paperclip" size="xsmall" />
    <Body numberOfLines={1} ellipsizeMode="tail" style={{ flex: 1 }}>
      {name}
    </Body>
    {onRemove && <RemoveButton label={name} onPress={onRemove} />}
  </Row>
);

export const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44 });
const Corner = styled(Touchable)({
  width: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
});
