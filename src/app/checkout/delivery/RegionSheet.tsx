import { zipCodeInText } from '@zq-bc/ports';
import { useEffectEvent } from 'react';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { useCloseOnBack } from '~/app/components/header';
import { VBox, VSeparator } from '~/app/components/layout';
import { Body, H1 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { deliveryEvents } from './deliveryEvents';

export const fillZipCode = (text: string, zipCode: string) =>
  text.replace('$ZIPCODE', zipCodeInText(zipCode));

/** Why a cart can't be brought to a place. */
export type RegionProblem = 'addressNotFound' | 'invalidCart';

interface RegionSheetProps {
  routeKey: string;
  problem: RegionProblem;
  texts: { title: string; primaryButton: string; secondaryButton: string };
  text: string;
  subText?: string;
  /** Runs once the sheet has gone. */
  onGoOn: () => void;
}

/** Tells why a cart can't be brought to the place, and offers the way out. */
export function RegionSheet({ routeKey, problem, texts, text, subText, onGoOn }: RegionSheetProps) {
  const cancel = useEffectEvent(() => {
    if (Navigation.close(routeKey)) deliveryEvents.regionCancelled(problem, texts);
  });
  const goOn = () => {
    if (!Navigation.close(routeKey)) return;
    deliveryEvents.regionAccepted(problem, texts);
    onGoOn();
  };
  const onClose = () => cancel();
  useCloseOnBack(true, onClose);
  return (
    <BottomSheet title={texts.title} onClose={onClose}>
      <VBox>
        <VSeparator />
        <H1 center>{text}</H1>
        {subText && <Body center>{subText}</Body>}
        <VSeparator />
        <Button.BuyAndPickup expanded text={texts.primaryButton} onTap={goOn} />
        <VSeparator />
        <Button.BuyAndPickupSecondary expanded text={texts.secondaryButton} onTap={onClose} />
        <VSeparator />
      </VBox>
    </BottomSheet>
  );
}
