import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { NextBuy } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { PaymentType } from '~/app/core/enums';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { ZoltProvider } from '~/app/loyalty';
import { successEvents } from './successEvents';

const cardPayments: string[] = [PaymentType.creditcard, PaymentType.esmart_creditcard];

function activateZoltProgram(): void {
  const zolt = Container.get(ZoltProvider);
  successEvents.programmeOpened(zolt.state.statusOneClick);
  zolt.setState({ lastScreen: 'sucesso' });
  zolt.navigateZolt();
}

/** Invites who isn't a member yet to earn points with the next purchase. */
export function ZoltInvite({ paymentType }: { paymentType: string }) {
  const { invitation: backgroundColor } = useTheme().color;
  const isMember = useContainer(ZoltProvider, () => Container.get(ZoltProvider).isMember());
  const isOffered = Container.get(ZoltProvider).getEnableZoltNextBuy();
  if (!isOffered || isMember || !cardPayments.includes(paymentType)) return null;
  const { nextBuy, buttonNextBuy } = Localized.strings.zolt.buy;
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
