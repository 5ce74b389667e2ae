import { Animate } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { DividerGray } from '~/app/components/layout';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold, styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { brandName } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import type { CardColor } from './CardImage';

/** Leads to the shop, whose prices are now the card's. It grows in when the card is switched on. */
function UseCardButton({ onTap }: { onTap: () => void }) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animate.timing(value, {
      toValue: 1,
      duration: 400,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  }, [value]);
  return (
    <Animated.View
      style={{ opacity: value, maxHeight: value.interpolate({ inputRange: [0, 1], outputRange: [0, 120] }) }}
    >
      <Line onPress={onTap}>
        <AssetImage value="image.custom.benvira.icon.check" size="xsmall" />
        <Fill>
          <BodyBold>{Localized.strings.benvira.detail.buy}</BodyBold>
        </Fill>
        <AssetImage value="icon.custom.chevronRightBlue" size="xsmall" />
      </Line>
    </Animated.View>
  );
}

function FindStoreButton({ onPress }: { onPress: () => void }) {
  const brand = brandName(Container.get(EnvironmentService).getString('APP_NAME').toLowerCase());
  return (
    <ShadowLine onPress={onPress}>
      <AssetImage value="image.custom.benvira.icon.findStores" size="small" />
      <Fill>
        <BodyBold>{Localized.strings.benvira.detail.nearest(brand)}</BodyBold>
        <Body>{Localized.strings.benvira.clickHere}</Body>
      </Fill>
      <AssetImage value="icon.custom.chevronRightBlue" size="xsmall" type="primary" />
    </ShadowLine>
  );
}

interface UseCardPlaceHolderProps {
  color: CardColor;
  /** The card counts in the app, not only in stores. */
  usable: boolean;
  active: boolean;
  onPressFindStores: () => void;
  onPressUseCard: () => void;
}

/** Says where the card can be used, and leads there. */
export function UseCardPlaceHolder({ color, usable, active, ...actions }: UseCardPlaceHolderProps) {
  if (usable) {
    return (
      <View>
        {active && <UseCardButton onTap={actions.onPressUseCard} />}
        <DividerGray />
      </View>
    );
  }
  return (
    <View style={{ gap: 16 }}>
      <Band color={color}>
        <Notice>{Localized.strings.benvira.cardUnavailable}</Notice>
      </Band>
      <FindStoreButton onPress={actions.onPressFindStores} />
    </View>
  );
}

const Fill = styled(View)({ flex: 1 });
const Line = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50 });
const ShadowLine = styled(Line)(({ border, color, cssShadow }) => ({
  padding: 16,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
/** Reaches under the card's picture. */
const Band = styled(View)<{ color: CardColor }>((_theme, { color }) => ({
  marginTop: -34,
  paddingTop: 34,
  paddingBottom: 16,
  paddingHorizontal: 16,
  borderRadius: 8,
  backgroundColor: color === 'green' ? hues.healthCard : hues.companyCard,
}));
const Notice = styledText('small', 'medium', { textAlign: 'center' });
