import { zipCodeInText } from '@zq-bc/ports';
import { useEffectEvent } from 'react';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { useCloseOnBack } from '~/app/components/header';
import { VBox, VSeparator } from '~/app/components/layout';
import { Body, H1 } from '~/app/components/typography';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';

export const fillZipCode = (text: string, zipCode: string) =>
  text.replace('$ZIPCODE', zipCodeInText(zipCode));

interface RegionSheetProps {
  routeKey: string;
  texts: { title: string; primaryButton: string; secondaryButton: string };
  text: string;
  subText?: string;
  /** How analytics calls the sheet. */
  screenName: string;
  /** Names of the events; without the first, going on counts as a cancellation too. */
  goOnEvent?: string;
  cancelEvent: string;
  /** Runs once the sheet has gone. */
  onGoOn: () => void;
}

function report(event: string, screenName: string, eventLabel: string): void {
  const params = { screenName, eventCategory: 'access_availability', eventAction: 'clicou', eventLabel };
  Container.get(AnalyticsService).sendEvent(event, params);
}

/** Tells why a cart can't be brought to the place, and offers the way out. */
export function RegionSheet(props: RegionSheetProps) {
  const { routeKey, screenName, texts, text, subText, onGoOn, ...events } = props;
  const cancel = useEffectEvent(() => {
    if (Navigation.close(routeKey)) report(events.cancelEvent, screenName, texts.secondaryButton);
  });
  const goOn = () => {
    if (!Navigation.close(routeKey)) return;
    const { goOnEvent, cancelEvent } = events;
    report(goOnEvent ?? cancelEvent, screenName, goOnEvent ? texts.primaryButton : texts.secondaryButton);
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
