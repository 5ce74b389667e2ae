/*
 * Shows a picture from remote config that may lead somewhere when pressed. The callbacks are
 * subscribed before the request starts, and both outcomes settle as data, so a failed request
 * leaves an empty space instead of a message. The banner's origin decides who opens its link.
 */
import { openAddress, useLoaded, useRefInject } from '@zq-bc/ports';
import type { LoyaltyBanner } from '@zq-bc-loyalty/business-impl/contracts';
import { useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { answerOf } from '../answerOf';

/** An advertisement from remote config. Without one, or without its picture, there is nothing. */
export function Banner() {
  const controller = useRefInject('BannerController');
  const navigation = useRefInject('BannerNavigation');
  // Set once the picture fails to load and not reset here, so the banner stays away until the
  // component mounts anew.
  const [isBroken, setBroken] = useState(false);
  const { data: banner } = useLoaded(() =>
    answerOf<LoyaltyBanner | null>(onSuccess => {
      // An error takes the success path too: without an `image` in what it delivers, nothing is
      // drawn.
      controller.subscribeState({ onBannerSuccess: onSuccess, onBannerError: onSuccess });
      return controller.getBanner();
    }),
  );
  if (!banner?.image || isBroken) return null;
  const { image, link, origin } = banner;
  const open = () => {
    if (origin === 'internal') navigation.navigateToBanner(link);
    else if (origin === 'external') openAddress(link);
  };
  return (
    <Pressable
      role={link ? 'link' : 'img'}
      aria-label="Promoção do programa Zolt"
      disabled={!link}
      onPress={open}
    >
      <Image source={{ uri: image }} style={styles.picture} onError={() => setBroken(true)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 2, borderRadius: 8 } });
