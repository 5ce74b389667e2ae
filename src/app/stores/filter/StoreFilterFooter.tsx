import { Text, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

const Frame = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 80,
  columnGap: spacing.medium,
  paddingVertical: spacing.small,
  paddingHorizontal: spacing.medium,
  backgroundColor: color.white,
  boxShadow: `0px -2px 8px ${hues.shadow.bar}`,
}));

const Clear = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 8 });
const ClearText = styled(Text)<{ disabled: boolean }>(({ color, fontFamily, fontSize }, { disabled }) => ({
  color: disabled ? color.store.gray : color.store.buttonText,
  fontFamily: fontFamily.store.primary.medium,
  fontSize: fontSize.medium,
}));

const Count = styled(View)<{ isShown: boolean }>(({ color }, { isShown }) => ({
  minWidth: 24,
  minHeight: 24,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: 4,
  borderColor: isShown ? color.store.buttonText : color.white,
}));
const CountText = styled(Text)<{ isShown: boolean }>(({ color, fontFamily, fontSize }, { isShown }) => ({
  color: isShown ? color.store.buttonText : color.white,
  fontFamily: fontFamily.store.primary.medium,
  fontSize: fontSize.small,
}));

const Apply = styled(Touchable)<{ disabled: boolean }>(({ border, color, spacing }, { disabled }) => ({
  minHeight: 48,
  justifyContent: 'center',
  paddingHorizontal: spacing.xLarge,
  borderRadius: border.radius,
  backgroundColor: disabled ? color.store.gray : color.store.buttonText,
}));
const ApplyText = styledText('medium', 'medium', ({ color }) => ({ color: color.white }));

interface StoreFilterFooterProps {
  count: number;
  /** Filters have been applied before, so that none can be applied too. */
  isPressedButton: boolean;
  onPressApply: () => void;
  onPressClear: () => void;
}

export function StoreFilterFooter(props: StoreFilterFooterProps) {
  const { count, isPressedButton, onPressApply, onPressClear } = props;
  const disabled = count === 0 && !isPressedButton;
  return (
    <Frame>
      <Clear
        disabled={disabled}
        accessibilityLabel={Localized.strings.stores.filter.clear}
        onPress={onPressClear}
      >
        <ClearText disabled={disabled}>{Localized.strings.stores.filter.clear}</ClearText>
        <Count isShown={count > 0}>
          <CountText isShown={count > 0}>{count}</CountText>
        </Count>
      </Clear>
      <Apply disabled={disabled} onPress={onPressApply}>
        <ApplyText>{Localized.strings.stores.filter.apply}</ApplyText>
      </Apply>
    </Frame>
  );
}
