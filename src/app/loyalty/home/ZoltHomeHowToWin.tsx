/*
 * Shows a banner from remote config and, when it has a link, makes it touchable. The banner drawn
 * is the one read at the first render, while a tap reads the config again and follows the link
 * found then. A placeholder covers the picture until its proportions are known, and a picture that
 * fails to load removes the whole component.
 */
import { openAddress } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { Image } from '~/app/components/image';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { filledText, or, record, text } from '~/platform/readers';
import { homeEvents } from './homeEvents';

const HEIGHT = 180;
/**
 * Caps the height of tall pictures once the ratio rules it.
 */
const MOST = 250;

const readBanner = record({ image: filledText, link: or(text, ''), origin: or(text, '') });

/** Read at each tap: it may lead elsewhere by now. Nothing where remote config has none. */
function findBanner() {
  try {
    return Container.get(RemoteConfigService).getJSON('banner_zolt', readBanner);
  } catch {
    return undefined;
  }
}

function openBanner(): void {
  // Sent before the config is read, so a tap counts even when it leads nowhere: with no banner, or
  // an origin other than these two, nothing opens.
  homeEvents.bannerPressed();
  const { link = '', origin } = findBanner() ?? {};
  if (origin === 'internal') Navigation.navigate({ name: link, params: {} });
  else if (origin === 'external') openAddress(link);
}

/** An advertisement for the programme. When its picture can't be loaded there is nothing. */
export function ZoltHomeHowToWin() {
  // `findBanner` is passed uncalled, so React runs it once, at the first render.
  const [banner] = useState(findBanner);
  const [ratio, setRatio] = useState<number>();
  const [isBroken, setBroken] = useState(false);
  if (!banner || isBroken) return null;
  // The fixed height holds until the picture has loaded. Then the ratio takes over: a picture of
  // 600 by 300 gives 2, so at a width of 360 it is 180 high.
  const picture = (
    <View>
      <Image
        source={banner.image}
        contentFit="contain"
        style={{ width: '100%', maxHeight: MOST, ...(ratio ? { aspectRatio: ratio } : { height: HEIGHT }) }}
        onLoad={({ source }) => setRatio(source.width / source.height)}
        onError={() => setBroken(true)}
      />
      {!ratio && <Shimmer.Box height={HEIGHT} style={{ position: 'absolute' }} />}
    </View>
  );
  if (!banner.link) return picture;
  return (
    <Touchable
      accessibilityLabel={Localized.strings.zolt.home_zolt.promotion}
      style={{ marginHorizontal: 16 }}
      onPress={openBanner}
    >
      {picture}
    </Touchable>
  );
}
