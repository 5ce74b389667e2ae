/*
 * Looks up a postal code and shows what delivering the cart there costs, then lets the customer
 * take that code as the delivery place. The address that the search finds drives the rest: without
 * one, only the search shows. Consulting alone changes nothing for the app; that takes the button
 * below the prices.
 */
import { Button } from '@zq-bc/design-system';
import { BrandText, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { DeliveryAddress } from '@zq-bc-delivery/business-impl/contracts';
import { useState } from 'react';
import { DeliveryOptions } from '../components/DeliveryOptions';
import { Sheet } from '../components/Sheet';
import { useChoice } from '../components/useChoice';
import { ZipCodeSearch } from '../components/ZipCodeSearch';

/** Shows what delivery to a postal code costs, and lets the customer go on with that code. */
export function SelectZipCodeSheet({ route }: ScreenProps) {
  const analytics = useRefInject('DeliveryAnalyticsController');
  const screen = useRefInject('ScreenNavHook');
  const choose = useChoice(route.name);
  // Cleared as soon as the text changes, so that prices never stand under another code. The
  // options below are keyed by postal code, so a different code mounts them anew and loads again.
  const [found, setFound] = useState<DeliveryAddress>();
  // The empty list keeps renders from sending the event again during a visit.
  screen.useVisitEffect(() => void analytics.eventScreenConsultFreight(), []);

  // Reports the change and then makes the choice, which also closes this sheet.
  const take = (address: DeliveryAddress) => {
    void analytics.eventChangeZipCode(address.zipCode);
    choose(address, 'zipCode');
  };
  // The heading skips missing parts: with all of them it reads "Avenida Paulista, Bela Vista, São
  // Paulo - SP", without a street it starts at the district. The prices get the code without its
  // hyphen, "01310100".
  return (
    <Sheet title="Consultar frete">
      <ZipCodeSearch
        action="Consultar frete"
        onSearch={() => void analytics.eventClickConsultZipCode()}
        onFound={setFound}
      />
      {found && (
        <>
          <BrandText isHeading>
            {[found.street, found.district, `${found.city} - ${found.uf}`].filter(Boolean).join(', ')}
          </BrandText>
          <DeliveryOptions key={found.zipCode} zipCode={found.zipCode.replace('-', '')} />
          <Button fullWidth styleType="secondary" label="Receber neste CEP" onPress={() => take(found)} />
        </>
      )}
    </Sheet>
  );
}
