/*
 * A card for one store in a list, with two separate things to press: the upper part chooses the
 * store as a radio button does, and the link below opens the map. It keeps no state, so the border
 * and the radio image simply follow what the parent says is selected.
 */
import { BRAND_TOKENS } from '@zq-bc/design-system';
import { View } from 'react-native';
import { RadioFieldImage } from '~/app/components/radio-field';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { SeeOnMap } from '../../details/StoreDetailCard';

interface StoreDetailCardOptionProps {
  address: string;
  city: string;
  /**
   * May be missing. It is then left out of the accessibility label, without a stray comma.
   */
  name?: string | null;
  selected: boolean;
  onPressRadio: () => void;
  onMapPress: () => void;
}

/**
 * Selection changes the colour of the border but not its width, so the card's content doesn't
 * move.
 */
const Frame = styled(View)<{ selected: boolean }>(({ border, color, spacing }, { selected }) => ({
  marginHorizontal: spacing.medium,
  marginBottom: spacing.medium,
  borderWidth: border.width,
  borderRadius: 4,
  borderColor: selected ? color.brand.pure : BRAND_TOKENS.colorContent300,
  backgroundColor: color.white,
}));

const Choice = styled(Touchable)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  padding: spacing.medium,
  paddingBottom: 0,
}));

/** A store to choose. */
export function StoreDetailCardOption(props: StoreDetailCardOptionProps) {
  const { address, city, name, selected, onPressRadio, onMapPress } = props;
  // The map link stands beside `Choice`, not inside it, so pressing it doesn't choose the store as
  // well. Screen readers hear the name first, though it is drawn last.
  return (
    <Frame selected={selected}>
      <Choice
        accessibilityRole="radio"
        aria-checked={selected}
        accessibilityLabel={[name, address, city].filter(Boolean).join(', ')}
        onPress={onPressRadio}
        {...addTestId(Localized.strings.automationTestId.scheduling.stepTwo.cardSelectStore)}
      >
        <RadioFieldImage selected={selected} tint={useTheme().color.brand.pure} />
        <View style={{ flex: 1 }}>
          <Body noGutter type="gray">
            {address}
          </Body>
          <Body noGutter type="gray">
            {city}
          </Body>
          <BodyBold noGutter style={{ marginTop: 4, fontSize: 16, lineHeight: 22 }}>
            {name}
          </BodyBold>
        </View>
      </Choice>
      <View style={{ alignItems: 'flex-start', marginLeft: 52 }}>
        <SeeOnMap store={name} onPress={onMapPress} />
      </View>
    </Frame>
  );
}
