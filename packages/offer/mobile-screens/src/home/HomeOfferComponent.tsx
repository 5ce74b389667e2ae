/*
 * Keeps the tabs and the list of sections in step, with the header above them for customers who
 * are logged in. The selected index is what they share: a tab scrolls the list and sets it, and
 * the list sets it when another section comes into view. Scroll events go straight to the header's
 * handle and not through state, so scrolling within a section doesn't render all this again.
 */
import { useRefInject } from '@zq-bc/ports';
import type { Offer, OfferSection } from '@zq-bc-offer/business-impl/contracts';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZoltPopUpRegisterComponent } from '../loyalty/ZoltPopUpRegisterComponent';
import { type HeaderHandle, OfferHeaderComponent } from './OfferHeaderComponent';
import { OfferSectionListComponent, type SectionListHandle } from './OfferSectionListComponent';
import { OfferTabBarComponent } from './OfferTabBarComponent';

export interface HomeOfferProps {
  isLoggedIn: boolean;
  activatedOffers: Offer[];
  offerSections: OfferSection[];
  onActivateOffer: (offer: Offer) => Promise<void>;
  showActivated: boolean;
  /** The one to begin with, by its title or its place. */
  section?: string;
}

/** The offers in their sections. A tab brings its section into view; the section in view lights its tab. */
export function HomeOfferComponent({ isLoggedIn, offerSections, section, ...props }: HomeOfferProps) {
  const home = useRefInject('OfferHomeController');
  const analytics = useRefInject('OfferAnalyticsController');
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  const header = useRef<HeaderHandle>(null);
  const list = useRef<SectionListHandle>(null);
  // Takes a title or a place written as text: "2" finds the third section, unless an earlier one
  // bears that title. No match gives -1, which Math.max turns into the first section.
  const startAt = Math.max(
    offerSections.findIndex(({ title }, place) => title === section || String(place) === section),
    0,
  );
  const [selected, setSelected] = useState(startAt);

  // Sends a tab change to analytics, which is why the list's reports are filtered before they get
  // here: a negative index and the section already selected are dropped.
  const select = (index: number) => {
    const chosen = offerSections[index];
    setSelected(index);
    if (chosen) analytics.onChangeTab(chosen);
  };
  // Lights the tab at once, without waiting for the list to arrive at the section.
  const goTo = (index: number) => {
    list.current?.scrollToSection(index);
    select(index);
  };
  const goToActivatedOffersScreen = () => {
    analytics.showActivatedOffers();
    home.onShowActivatedOffers(props.activatedOffers);
  };
  // Guests have no header, so its ref stays empty for them and the scroll handler has to allow for
  // that.
  return (
    <View style={[styles.body, { backgroundColor }]}>
      {isLoggedIn && (
        <OfferHeaderComponent
          ref={header}
          activatedOffers={props.activatedOffers}
          showActivated={props.showActivated}
          goToActivatedOffersScreen={goToActivatedOffersScreen}
        />
      )}
      <OfferTabBarComponent data={offerSections} selectedIndex={selected} handleChangeSection={goTo} />
      <OfferSectionListComponent
        ref={list}
        data={offerSections}
        isLoggedIn={isLoggedIn}
        sectionIndex={startAt}
        handleActivateOffer={props.onActivateOffer}
        handleSection={index => index >= 0 && index !== selected && select(index)}
        onScroll={event => header.current?.onParentScroll(event)}
      />
      <ZoltPopUpRegisterComponent />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
