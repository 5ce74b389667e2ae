import { useNavigation } from '@react-navigation/native';
import { useAnnouncement } from '@zq-bc/design-system';
import { useSubmission, useTask } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { Container } from '~/app/core/container';
import { RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { offerEvents } from '../offerEvents';
import { hasEnded } from '../state/offerDays';
import type { FormattedZivoSection, Zivo } from '../state/offerSections';
import { ZivoProvider } from '../state/ZivoProvider';
import { ZivoUseCase } from '../state/ZivoUseCase';
import { isLocked } from './isLocked';
import { hasOneProduct, logInFor, openGroup, openProduct, openProducts } from './openOffer';
import { zivoCardFactory } from './zivoCardFactory';
import type { ZivoCardProps } from './zivoCardProps';

export interface ZivoItemProps
  extends Pick<ZivoCardProps, 'zivo' | 'animationType' | 'activeOffers' | 'isVertical'> {
  /** Place of the card's row in its list. */
  index?: number;
  /** Missing in the list of activated offers. */
  section?: FormattedZivoSection;
  /** Runs in place of the activation when the offer has ended. */
  expirationCallback?: () => void;
  /** Given where a tap shows the offer's products and activates nothing. */
  onSeeProductsTap?: (zivo: Zivo) => void;
}

/** How long a new activation is celebrated. */
const CELEBRATION = 500;

/** An offer's card with all that it does: it activates the offer, one tap at a time, and leads to its products. */
export function ZivoItem(props: ZivoItemProps) {
  const { zivo, index = 0, section, expirationCallback, onSeeProductsTap, ...look } = props;
  const agreement = useContainer(ZivoProvider, state => state.agreement);
  const navigation = useNavigation();
  const [loading, submit] = useSubmission({ mayLeave: true });
  const [loadingPDP, startPDP] = useTask();
  const [animate, setAnimate] = useState(false);
  const [hasError, setError] = useState(false);

  useEffect(() => {
    if (!animate) return;
    const timer = setTimeout(() => setAnimate(false), CELEBRATION);
    return () => clearTimeout(timer);
  }, [animate]);

  // The button that has the focus says something else now, and readers don't tell.
  useAnnouncement(animate ? Localized.strings.zivo.card.activated : undefined);

  const { code, isActivated } = zivo;

  const fail = () => {
    setError(true);
    Container.get(ZivoProvider).refresh();
  };

  const activate = async (offer: string) => {
    if (!Container.get(UserProvider).isLogged()) {
      logInFor(offer);
      offerEvents.activationPressedByGuest();
      return;
    }
    if (hasEnded(zivo)) {
      expirationCallback?.();
      fail();
      return;
    }
    offerEvents.activating(zivo);
    try {
      await Container.get(ZivoUseCase).activate(offer);
    } catch (error) {
      if (!(error instanceof RequestFailure && error.isForNobody)) fail();
      return;
    }
    setAnimate(true);
    setError(false);
    if (section?.title) offerEvents.activated(section.title);
  };

  const handleTap = () => {
    offerEvents.selected(zivo, section);
    if (onSeeProductsTap) onSeeProductsTap(zivo);
    else if (code && !isActivated) submit(() => activate(code)).catch(captureException);
  };

  const seeProducts = () => {
    offerEvents.productsSeen(zivo);
    offerEvents.selected(zivo, section);
    if (hasOneProduct(zivo)) {
      startPDP(() => openProduct(zivo, () => navigation.isFocused())).catch(captureException);
    } else openProducts(zivo);
  };

  const press = isActivated && section?.title ? seeProducts : handleTap;
  const card = zivoCardFactory({
    ...look,
    zivo,
    zivoSection: section?.title,
    ...{ loading, loadingPDP, animate, hasError },
    onTap: handleTap,
    onTapTwoStage: seeProducts,
    onItemTap: () => {
      offerEvents.picturePressed(zivo, index);
      press();
    },
    onGRMTap: () => {
      offerEvents.allProductsSeen();
      if (code) openGroup(code);
    },
  });
  // Some kinds of offers have no card here, and nobody is to activate what they don't see.
  const isInert = !card || isLocked(zivo, section?.title, agreement);
  if (isInert) return <View style={{ flex: 1 }}>{card}</View>;
  // The button inside says and does the same, so the card itself is none for keyboards and screen readers.
  return (
    <Pressable accessible={false} focusable={false} tabIndex={-1} onPress={press} style={{ flex: 1 }}>
      {card}
    </Pressable>
  );
}
