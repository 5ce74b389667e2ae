import { useColumn } from '@zq-bc/design-system';
import { Platform, View } from 'react-native';
import { PartnerImages } from '../kit/PartnerImages';
import { picture } from '../kit/picture';
import { styled } from '../kit/theme';
import { ZoltThemeDefault } from '../kit/ZoltThemeDefault';

const { brands } = ZoltThemeDefault.colorsZolt;
const SplashLogo = PartnerImages.ZoltLogo;
const SplashFrame = picture({
  box: [360, 187],
  shapes: [
    { d: 'M0 96C70 40 130 40 196 84s120 44 164 6v97H0z', fill: brands.primaryLight },
    { d: 'M0 140c62-34 128-30 190 0s122 26 170-8v55H0z', fill: brands.secondary },
  ],
});

const sizes = Platform.select({
  ios: { logo: { width: 228, height: 114 }, frameHeight: 166 },
  default: { logo: { width: 342, height: 182 }, frameHeight: 187 },
});

/** Shows until it is known who has signed in on this device. */
export function SplashScreen() {
  const { width, height } = useColumn();
  return (
    <Container style={{ height }}>
      <SplashLogo {...sizes.logo} />
      <SplashFrame width={width} height={sizes.frameHeight} style={{ position: 'absolute', bottom: 0 }} />
    </Container>
  );
}

const Container = styled(View)(theme => ({
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.colorsZolt.greys.white,
}));
