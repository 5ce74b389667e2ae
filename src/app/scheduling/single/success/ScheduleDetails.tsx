/*
 * Draws the last page of a booking: who is expected, for what, when and where, followed by things
 * to remember. It gets all of the booking through its props and fetches nothing. Analytics hears
 * once when the page appears and again when the customer continues. Where the customer goes after
 * that is up to the callback that the caller passes in.
 */
import { formatDateTimeToCard } from '@zq-bc/ports';
import { formatCity } from '@zq-bc-healthhub/business-impl/contracts';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DividerGray, Root, Scroll } from '~/app/components/layout';
import { BodyBold } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { hues } from '~/app/core/theme';
import { AnimatedCircleHeader, ButtonContainer, IconInfoCard } from '../../components';
import { formatAddressToCard } from '../../details/bookingTexts';
import { DetailText, ScheduleDetailItem } from '../../details/ScheduleDetailItem';
import { StoreDetailCard } from '../../details/StoreDetailCard';
import type { ScheduleStore } from '../../state/records';
import { singleBookingEvents } from '../singleBookingEvents';

interface ScheduleDetailsProps {
  /** Of the booking's pages */
  title?: string;
  /** Who is expected */
  name: string;
  /**
   * Shown without its parentheses but otherwise unchanged: "(11) 5555-0000" becomes "11
   * 5555-0000".
   */
  phone: string;
  description: string;
  /** "2024-05-10" and "09:30" */
  date: string;
  hour: string;
  /**
   * The whole record, as the map needs it too, not just the address and name drawn here.
   */
  store: ScheduleStore;
  /**
   * A text ready to show. It follows the address after a bullet, and without it the address stands
   * alone.
   */
  storeDistance?: string;
  analyticsScheduleType: string;
  /**
   * Expected to take the customer out of the booking. When it is missing, the button only sends
   * its event.
   */
  resetStackPages?: () => void;
}

/**
 * Spread into each of the three reminder cards, which then add their own margins and picture
 * sizes.
 */
const ground = { backgroundColor: hues.quiet, hasPadding: '8px 16px' };
/**
 * For the document and clock pictures, while the mask fills its whole space. `as const` keeps the
 * sizes as literal types instead of plain strings.
 */
const half = { assetWidth: '55%', assetHeight: '55%' } as const;

/** What was just booked, and what to think of for the visit. */
export function ScheduleDetails(props: ScheduleDetailsProps) {
  const { name, phone, description, date, hour, store, storeDistance, analyticsScheduleType } = props;

  // The dependency keeps this to one event for each visit: it runs on mount, and later only if the
  // type changes, not on every render. React takes whatever the arrow returns as its cleanup, so
  // `bookingShown` must return nothing or a function.
  useEffect(() => singleBookingEvents.bookingShown(analyticsScheduleType), [analyticsScheduleType]);

  // Serves both the map link and the card itself. The map gets a list of just this store and,
  // unlike in step 2, no callback for choosing one. The flag tells it that the booking is already
  // made.
  const handleRoutesTap = () =>
    Navigation.push('ScheduleRegisterMapPage', {
      stores: [store],
      fromConfirmationPage: true,
      analyticsScheduleType,
      topBar: { title: { text: props.title } },
    });
  const handleContinue = () => {
    // Runs before the event is sent. The event needs only the service type, which was read from
    // the props during render, so it doesn't depend on the page still being in the stack.
    props.resetStackPages?.();
    singleBookingEvents.bookingRead(analyticsScheduleType);
  };
  // The header and the button stand outside `Scroll`, so they stay in place while the details move
  // between them.
  return (
    <Root>
      <AnimatedCircleHeader
        title={Localized.strings.scheduleFlow.success.title}
        hasFinished
        icon="icon.custom.schedule.checkSucess"
        stepNumber={4}
        numberOfSteps={4}
      />
      <View style={{ height: 16 }} />
      <DividerGray />
      <Scroll contentContainerStyle={{ padding: 16, gap: 16 }}>
        <ScheduleDetailItem
          title={Localized.strings.schedule.details.person}
          icon="icon.custom.schedule.profileUser"
        >
          <DetailText>{name}</DetailText>
        </ScheduleDetailItem>
        <ScheduleDetailItem
          title={Localized.strings.schedule.success.phone}
          icon="icon.custom.schedule.smartphone"
        >
          <DetailText>{phone.replace(/[()]/g, '')}</DetailText>
        </ScheduleDetailItem>
        <ScheduleDetailItem
          title={Localized.strings.schedule.details.title}
          icon="icon.custom.schedule.taskList"
        >
          <DetailText>{description}</DetailText>
        </ScheduleDetailItem>
        <ScheduleDetailItem
          title={Localized.strings.schedule.details.date}
          icon="icon.custom.schedule.calendarScheduleDetail"
        >
          <DetailText isMoment>{formatDateTimeToCard(date, hour)}</DetailText>
          <DetailText>{Localized.strings.schedule.success.duration}</DetailText>
        </ScheduleDetailItem>
        <ScheduleDetailItem title={Localized.strings.schedule.details.place} icon="icon.custom.schedule.shop">
          <StoreDetailCard
            address={[formatAddressToCard(store.address), storeDistance].filter(Boolean).join(' • ')}
            city={formatCity(store.address)}
            neighborhood={store.name}
            onMapPress={handleRoutesTap}
            onCardPress={handleRoutesTap}
          />
        </ScheduleDetailItem>
        <ScheduleDetailItem
          title={Localized.strings.schedule.success.price}
          icon="icon.custom.schedule.money"
        >
          <DetailText>{Localized.strings.schedule.success.priceText}</DetailText>
        </ScheduleDetailItem>
        <DividerGray />
        <BodyBold noGutter>{Localized.strings.schedule.success.remember}</BodyBold>
        <View>
          <IconInfoCard
            {...ground}
            text={Localized.strings.schedule.success.mask}
            iconPath="icon.schedule.mask"
            hasMargin="8px 0px 16px"
            assetWidth="100%"
            assetHeight="100%"
          />
          <IconInfoCard
            {...ground}
            {...half}
            text={Localized.strings.schedule.success.document}
            iconPath="icon.schedule.document"
          />
          <IconInfoCard
            {...ground}
            {...half}
            text={Localized.strings.schedule.success.early}
            iconPath="icon.schedule.clock"
            hasMargin="16px 0px 16px"
          />
        </View>
      </Scroll>
      <ButtonContainer>
        <Button.Pure expanded text={Localized.strings.general.continue} onTap={handleContinue} />
      </ButtonContainer>
    </Root>
  );
}
