import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface FilterButtonProps {
  disabled: boolean;
  /** How many filters are chosen */
  counter: number;
  onPress: () => void;
}

const Frame = styled(Touchable)(({ spacing }) => ({
  minWidth: 48,
  height: 48,
  alignItems: 'center',
  justifyContent: 'center',
  marginLeft: spacing.small,
}));
const Chosen = styled(View)(({ color, spacing }) => ({
  marginRight: spacing.xSmall,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.xSmall,
  padding: spacing.small,
  borderRadius: 4,
  backgroundColor: color.store.buttonBackground,
}));
const Label = styledText('xSmall', 'medium', ({ color }) => ({ color: color.store.buttonText }));
const Badge = styled(View)(({ color }) => ({
  minWidth: 16,
  minHeight: 16,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 8,
  backgroundColor: color.store.buttonText,
}));
const Count = styledText('xxSmall', 'medium', ({ color }) => ({ color: color.white }));
const Funnel = styled(AssetImage)(({ newHeader }) => ({
  width: 21,
  height: 20.5,
  tintColor: newHeader.iconColor,
}));

export const FilterButton = ({ disabled, counter, onPress }: FilterButtonProps) => (
  <Frame
    disabled={disabled}
    accessibilityLabel={
      counter > 0 ? Localized.strings.stores.filter.chosen(counter) : Localized.strings.stores.filter.button
    }
    onPress={onPress}
  >
    {counter > 0 ? (
      <Chosen>
        <Label>{Localized.strings.stores.filter.button}</Label>
        <Badge>
          <Count>{counter}</Count>
        </Badge>
      </Chosen>
    ) : (
      <Funnel value="icon.custom.store.filterUnion" />
    )}
  </Frame>
);
