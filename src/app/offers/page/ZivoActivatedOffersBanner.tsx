import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZivoProvider } from '../state/ZivoProvider';

function openList(): void {
  Container.get(AnalyticsService).sendEvent('ofertas_ativas', {
    screenName: '/ofertas',
    eventCategory: 'oferta',
    eventAction: 'clicou',
    eventLabel: 'ofertas_ativas',
  });
  Navigation.navigate('ZivoActivatedListPage');
}

/** How many offers are activated, and the way to them. */
export function ZivoActivatedOffersBanner() {
  const loading = useContainer(ZivoProvider, state => state.fetch.loading);
  const count = useContainer(ZivoProvider, state => state.activatedZivo.length);
  if (loading) return <Shimmer.Box height={62} />;
  const { title } = Localized.strings.zivo.banner;
  return (
    <ContainerZivo accessibilityLabel={`${title}: ${count}`} onPress={openList}>
      <CircleCount>
        <AssetImage value="icon.custom.zivoNeutralIcon" type="white" height={18} />
      </CircleCount>
      <View style={{ flex: 1 }}>
        <Title numberOfLines={1}>{title}</Title>
        <Quantity>{count || '00'}</Quantity>
      </View>
    </ContainerZivo>
  );
}

const ContainerZivo = styled(Touchable)(({ border, color, spacing }) => ({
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
  backgroundColor: '#CE1340',
});
const Title = styled(Text)(({ fontFamily, fontSize, redesignTheme }) => ({
  color: redesignTheme.color.content.shade900,
  fontFamily: fontFamily.OpenSans.medium,
  fontSize: fontSize.xSmall,
}));
const Quantity = styled(Text)(({ fontFamily, fontSize, redesignTheme, spacing }) => ({
  marginTop: spacing.xSmall,
  color: redesignTheme.color.content.shade900,
  fontFamily: fontFamily.OpenSans.bold,
  fontSize: fontSize.medium,
}));
