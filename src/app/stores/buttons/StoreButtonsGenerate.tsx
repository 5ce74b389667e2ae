import { View } from 'react-native';
import { ButtonCenterIcon, ButtonExtended } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Localized } from '~/app/core/texts';
import type { Position, Store } from '../Store';
import { writeToPickUpStore } from './storeActions';
import { actions, type ContactFacts, hasMobile, useWhatsAppSwitch } from './storeButtons';

interface StoreButtonsGenerateProps {
  store: Pick<Store, 'name'> & Partial<ContactFacts>;
  userLocation?: Position | null;
}

/** What a customer can do with the store where an order is picked up. */
export function StoreButtonsGenerate({ store, userLocation }: StoreButtonsGenerateProps) {
  const isWhatsAppOn = useWhatsAppSwitch();
  const texts = Localized.strings.storesList;
  const facts: ContactFacts = { location: null, priceRange: null, phones: null, mobilePhone: null, ...store };
  const hasFlyer = Boolean(facts.priceRange && facts.priceRange > 0);
  const named = (text: string) => ({ text, accessibilityLabel: `${text}: ${store.name}` });
  const showRoute = () => actions.route(facts, userLocation);

  if (!hasFlyer && !hasMobile(facts))
    return (
      <>
        <VSeparator />
        <ButtonExtended image="icon.custom.route" {...named(texts.showRoute)} onTap={showRoute} />
      </>
    );
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' }}>
      <ButtonCenterIcon image="icon.custom.route" {...named(texts.route)} onTap={showRoute} marginRight />
      {hasFlyer && (
        <ButtonCenterIcon
          image="icon.custom.flyer"
          {...named(texts.flyer)}
          onTap={() => actions.tabloid(facts)}
          marginLeft
          marginRight
        />
      )}
      {hasMobile(facts) && isWhatsAppOn && (
        <ButtonCenterIcon
          image="icon.custom.whatsapp"
          {...named(texts.whatsapp)}
          onTap={() => writeToPickUpStore(facts)}
          marginLeft
        />
      )}
    </View>
  );
}
