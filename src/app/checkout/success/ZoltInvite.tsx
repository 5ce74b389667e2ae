import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { NextBuy } from '~/app/components/typography';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { PaymentType } from '~/app/core/enums';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { ZoltOneClickType, ZoltProvider } from '~/app/loyalty';

const events: Partial<Record<number, string>> = {
  [ZoltOneClickType.RECEIVED]: 'zolt_oneClick_sucesso_ver_status',
  [ZoltOneClickType.ERROR]: 'zolt_oneClick_sucesso_negado',
};
const cardPayments: string[] = [PaymentType.creditcard, PaymentType.esmart_creditcard];

function activateZoltProgram(): void {
  const zolt = Container.get(ZoltProvider);
  const { statusOneClick } = zolt.state;
  const event = {
    screenName: '/funil_compra/sucesso',
    eventCategory: 'fidelizacao',
    eventAction: 'clicou',
    eventLabel: 'participar_programa',
  };
  const name = (statusOneClick && events[statusOneClick]) || 'visualizar_cadastrar_zolt';
  Container.get(AnalyticsService).sendEvent(name, event, PriorityLevelEvent.LEVEL_ZOLT);
  zolt.setState({ lastScreen: 'sucesso' });
  zolt.navigateZolt();
}

/** Invites who isn't a member yet to earn points with the next purchase. */
export function ZoltInvite({ paymentType }: { paymentType: string }) {
  const { theme } = useTheme();
  const isMember = useContainer(ZoltProvider, () => Container.get(ZoltProvider).isMember());
  const isOffered = Container.get(ZoltProvider).getEnableZoltNextBuy();
  if (!isOffered || isMember || !cardPayments.includes(paymentType)) return null;
  const { nextBuy, buttonNextBuy } = Localized.strings.zolt.buy;
  const backgroundColor = theme === ThemeFlavor.CALMITOV ? '#C02635' : '#CE1340';
  return (
    <Card>
      <Row>
        <NextBuy style={{ flex: 1 }}>{nextBuy}</NextBuy>
        <AssetImage value="icon.custom.zolt.coinX" resizeMode="cover" style={{ width: 95, height: 65 }} />
      </Row>
      <Button.NewSecondary
        expanded
        text={buttonNextBuy}
        accessibilityLabel={buttonNextBuy}
        style={{ borderWidth: 0, borderRadius: 4, backgroundColor }}
        onTap={activateZoltProgram}
      />
    </Card>
  );
}

const Card = styled(View)(({ color, cssShadow, spacing }) => ({
  gap: spacing.medium,
  marginHorizontal: spacing.gutter,
  padding: spacing.medium,
  borderRadius: 4,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 16 });
