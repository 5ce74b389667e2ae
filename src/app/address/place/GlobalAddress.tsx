import { useRoute } from '@react-navigation/native';
import { Icon } from '@zq-bc/design-system';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { GlobalAddressProvider, type SelectedAddress } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { formatZipCode } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { PlaceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText, useTheme } from '~/app/core/theme';
import { useHint } from '../hint/useHint';
import { placeEvents } from './placeEvents';

const BAR_HEIGHT = 44;
const selection = () => Container.get(GlobalAddressProvider);

/** Nothing while only the postal code is known, which then stands alone. */
function describe(selected: SelectedAddress | null, zipCode: string): string | undefined {
  if (zipCode && !selected) return undefined;
  const { street, district, city, state } = selected ?? {};
  if (street && district) return `${street}, ${district} - ${city}`;
  if (zipCode && !district) return `${street || city} - ${state}`;
  return Localized.strings.globalAddress.labelAddress;
}

function openSheet(hasCode: boolean): void {
  placeEvents.asked(hasCode);
  Navigation.showOverlay('BottomSheetGlobalAddress');
}

/** On the home tab a hint explains the bar, until the customer has closed it. */
function useBarHint(bar: RefObject<HostInstance | null>, isShown: boolean, onTap: () => void): void {
  const { name } = useRoute();
  const { toolTip, automationTestId, labelAddress } = Localized.strings.globalAddress;
  useHint(bar, name === 'NewHomePage' && isShown, {
    isWanted: async () => {
      const hasBeenSeen = await selection().getHasGlobalAddressTooltipDisplayed();
      return !hasBeenSeen && !selection().isTooltipHeld;
    },
    title: toolTip.label,
    text: toolTip.subText,
    button: toolTip.button,
    testID: automationTestId.tooltip,
    buttonTestID: automationTestId.closeTooltipButton,
    anchorLabel: labelAddress,
    onAnchorTap: onTap,
    onClose: () => void selection().setHasGlobalAddressTooltipDisplayed(true).catch(captureException),
  });
}

/** Under the home page's search: where the customer is served, and how to change it. */
export function GlobalAddress() {
  const isAllowed = useContainer(GlobalAddressProvider, state => state.isZipcodeAllowed);
  const selected = useContainer(GlobalAddressProvider, state => state.selectedAddress);
  const zipCode = useContainer(PlaceProvider, place => place.zipCode);
  const isLogged = useContainer(UserProvider, state => Boolean(state.user));
  const bar = useRef<HostInstance>(null);
  const open = () => openSheet(Boolean(zipCode));
  useBarHint(bar, isAllowed, open);
  /** Whether it is known if there is a bar; missing as long as that is asked for the first time. */
  const [hasAnswer, setAnswer] = useState<boolean>();
  const ask = useCallback(async () => {
    setAnswer(await Container.get(UserProvider).askForPlace());
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever logs in has addresses of their own
  useEffect(() => void ask(), [ask, isLogged]);
  useRetryOnReturn(hasAnswer === false && ask);
  const { newSecondary2 } = useTheme().color;
  const isLarge = useLargeText();
  // Its place is kept meanwhile, so that the page below doesn't move.
  if (!isAllowed) return hasAnswer === undefined ? <View style={{ height: BAR_HEIGHT }} /> : null;

  const { badgePrincipal, buttonLabelEdit, buttonLabelInsert } = Localized.strings.globalAddress;
  const address = describe(selected, zipCode);
  return (
    <View ref={bar} collapsable={false}>
      <Bar accessibilityRole="button" onPress={open}>
        <Icon symbol="zqicon-location" size="small" color={newSecondary2} />
        <Place style={isLarge && { flexDirection: 'column', alignItems: 'flex-start' }}>
          {address && (
            <PlaceText numberOfLines={1} style={{ flexShrink: 1 }}>
              {address}
            </PlaceText>
          )}
          {Boolean(zipCode) && (
            <PlaceText numberOfLines={1} style={{ flexShrink: 0 }}>
              {address && !isLarge ? ` - ${formatZipCode(zipCode)}` : formatZipCode(zipCode)}
            </PlaceText>
          )}
          {selected?.isDefault && !isLarge && <Badge>{badgePrincipal}</Badge>}
        </Place>
        <Action>{zipCode ? buttonLabelEdit : buttonLabelInsert}</Action>
      </Bar>
    </View>
  );
}

const Bar = styled(Touchable)({
  minHeight: BAR_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 8,
  paddingHorizontal: 16,
});
const Place = styled(View)({ flex: 1, flexDirection: 'row', alignItems: 'center' });
const PlaceText = styledText('small');
const Badge = styledText('xSmall', 'medium', ({ border, redesignTheme }) => ({
  marginLeft: 8,
  paddingHorizontal: 6,
  borderRadius: border.radius,
  backgroundColor: redesignTheme.color.brand.brand100,
}));
const Action = styledText('small', 'bold', ({ color }) => ({ color: color.primary }));
