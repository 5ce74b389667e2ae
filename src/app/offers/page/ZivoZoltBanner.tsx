import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZoltOneClickType, ZoltProvider } from '~/app/loyalty';
import { openProgramme } from './openProgramme';

const NOTHING = '00';

function open(): void {
  const { statusOneClick } = Container.get(ZoltProvider).state;
  if (statusOneClick === ZoltOneClickType.RECEIVED) openProgramme('zolt_oneClick_zivo_ver_status');
  else if (statusOneClick === ZoltOneClickType.ERROR) openProgramme('zolt_oneClick_zivo_negado');
  else openProgramme();
}

/** The customer's points, and the way to the programme. */
export function ZivoZoltBanner() {
  const zolt = Container.get(ZoltProvider);
  const { balance, loadingBanner, zoltError } = useContainer(ZoltProvider, state => state);
  useFocusEffect(useCallback(() => void zolt.loadBanner().catch(captureException), [zolt]));
  useEffect(() => {
    if (!zoltError) return;
    Container.get(AnalyticsService).sendEvent('erroZolt_zivo', {
      screenName: 'ofertas',
      eventCategory: 'fidelizacao',
      eventAction: 'retorno API',
      eventLabel: 'erroZolt_zivo_ativo',
    });
  }, [zoltError]);

  const { titleBalance } = Localized.strings.zolt.zivo_zolt_banner;
  const points = zoltError || !zolt.hasBalance() || balance === '0' ? NOTHING : balance;
  return (
    <ContainerZolt
      disabled={loadingBanner}
      accessibilityLabel={loadingBanner ? titleBalance : `${titleBalance}: ${points}`}
      onPress={open}
    >
      <CircleCount>
        <AssetImage value="icon.custom.zolt.countZolt" type="white" height={18} />
      </CircleCount>
      <View style={{ flex: 1 }}>
        <TitleBalance numberOfLines={1}>{titleBalance}</TitleBalance>
        {loadingBanner ? <Shimmer.Box width={80} height={24} /> : <Balance>{points}</Balance>}
      </View>
    </ContainerZolt>
  );
}

const ContainerZolt = styled(Touchable)(({ border, color, spacing }) => ({
  minHeight: 62,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.xSmall,
  paddingHorizontal: 6,
  borderWidth: 1,
  borderColor: '#E8E9EB',
  borderRadius: border.radiusLarge,
  backgroundColor: color.white,
}));
const CircleCount = styled(View)({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 20,
  backgroundColor: '#149DE1',
});
const TitleBalance = styled(Text)(({ fontFamily, fontSize, redesignTheme }) => ({
  color: redesignTheme.color.content.shade900,
  fontFamily: fontFamily.OpenSans.medium,
  fontSize: fontSize.xSmall,
}));
const Balance = styled(Text)(({ fontFamily, fontSize, redesignTheme, spacing }) => ({
  marginTop: spacing.xSmall,
  color: redesignTheme.color.content.shade900,
  fontFamily: fontFamily.OpenSans.bold,
  fontSize: fontSize.medium,
}));
