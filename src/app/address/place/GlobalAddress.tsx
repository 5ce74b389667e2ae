import { Icon } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { GlobalAddressProvider } from '~/app/core/address';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { formatZipCode } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { PlaceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';

const joined = (separator: string, ...texts: unknown[]) => texts.filter(Boolean).join(separator);

function openSheet(hasCode: boolean): void {
  Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.GLOBAL_ADDRESS.EVENT, {
    screenName: '/compra',
    eventCategory: 'home',
    eventAction: 'clicou',
    eventLabel: hasCode ? 'alterar_cep' : 'inserir_cep',
  });
  Navigation.showOverlay('BottomSheetGlobalAddress');
}

/** Under the home page's search: where the customer is served, and how to change it. */
export function GlobalAddress() {
  const selection = Container.get(GlobalAddressProvider);
  const isAllowed = useContainer(selection, state => state.isZipcodeAllowed);
  const selected = useContainer(selection, state => state.selectedAddress);
  const zipCode = useContainer(PlaceProvider, place => place.zipCode);
  const isLogged = useContainer(UserProvider, state => Boolean(state.user));
  useEffect(() => {
    void (isLogged ? Container.get(UserProvider).setHasAddressDefault() : selection.getAllZipcodeRanges());
  }, [isLogged, selection]);
  const { newSecondary2 } = useTheme().color;
  if (!isAllowed) return null;

  const { labelAddress, buttonLabelEdit, buttonLabelInsert } = Localized.strings.globalAddress;
  const { street, district, city, state } = selected ?? {};
  const place = joined(' - ', joined(', ', street || city, district), district ? city : state);
  return (
    <Bar accessibilityRole="button" onPress={() => openSheet(Boolean(zipCode))}>
      <Icon symbol="zqicon-location" size="small" color={newSecondary2} />
      <Place numberOfLines={1}>{zipCode ? joined(' - ', place, formatZipCode(zipCode)) : labelAddress}</Place>
      <Action>{zipCode ? buttonLabelEdit : buttonLabelInsert}</Action>
    </Bar>
  );
}

const Bar = styled(Touchable)({
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 8,
  paddingHorizontal: 16,
});
const Place = styled(Text)(({ color, fontFamily, fontSize }) => ({
  flex: 1,
  color: color.grayXDark,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.small,
}));
const Action = styled(Text)(({ color, fontFamily, fontSize }) => ({
  color: color.newSecondary2,
  fontFamily: fontFamily.primary.bold,
  fontSize: fontSize.small,
}));
