import { useRef, useState } from 'react';
import { View } from 'react-native';
import { CepInput, type CepProblem, findCepProblem } from '~/app/components/cep-input';
import { VSeparator } from '~/app/components/layout';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { PlaceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { IconText } from '../../elements';
import { freightEvents } from '../../freightEvents';
import { AccessAvailabilityProvider } from '../../region';
import { ShippingProvider } from '../../shipping';
import { CartPageProvider } from '../CartPageProvider';
import { CartQuotesProvider, COMPLETE_CODE } from './CartQuotesProvider';

/** Takes a postal code that the customer has typed: the whole app moves there, and the cart has new quotes. */
function deliverTo(zipCode: string): void {
  void Container.get(CartPageProvider).getShippingListAndSellersMarketplace(zipCode);
  if (Container.get(AccessAvailabilityProvider).state.shouldValidateCart) freightEvents.regionChanged();
  if (Container.get(GlobalAddressProvider).isGlobalAddressEnabled()) freightEvents.addressChanged(zipCode);
}

const markInvalid = (isInvalidZipCode: boolean) =>
  Container.get(CartQuotesProvider).setState({ isInvalidZipCode });

/** What is left out is the cart's own. */
interface CepCheckProps {
  /** The code in force. */
  zipCode?: string;
  /** It exists, but nothing is delivered there. */
  zipCodeExists?: boolean;
  onChangeZipCode?: (zipCode: string) => void;
  onCleanZipCode?: () => void;
  onInvalidZipCode?: () => void;
}

/**
 * Asks where the cart shall be delivered. A complete code counts as soon as it is typed; until then the one before does,
 * and stands in the field again when that is left empty.
 */
export function CepCheck(props: CepCheckProps) {
  const { onChangeZipCode = deliverTo, onCleanZipCode = () => markInvalid(false) } = props;
  const { onInvalidZipCode = () => markInvalid(true) } = props;
  const place = useContainer(PlaceProvider, state => state.zipCode);
  const isNowhere = useContainer(CartQuotesProvider, ({ shippings }) => shippings?.listShipping.length === 0);
  const { zipCode = place, zipCodeExists = isNowhere } = props;
  const [editing, setEditing] = useState(false);
  const [problem, setProblem] = useState<CepProblem>();
  const lastTyped = useRef('');
  const [timesLeftEmpty, setTimesLeftEmpty] = useState(0);

  const handleCepSubmit = async (code: string) => {
    const found = findCepProblem(await Container.get(ShippingProvider).isValidAddressByZipCode(code));
    if (code !== lastTyped.current) return;
    setProblem(found);
    if (found) onInvalidZipCode();
    else onChangeZipCode(code);
  };
  const handleOnValueChange = (text: string) => {
    lastTyped.current = text;
    setEditing(text.length < COMPLETE_CODE);
    if (!text && zipCode) handleCleanZipCode();
    if (text.length < COMPLETE_CODE) return;
    if (text !== zipCode) return void handleCepSubmit(text);
    // The code in force stands in the field again.
    setProblem(undefined);
    markInvalid(false);
  };
  const handleCleanZipCode = () => {
    setProblem(undefined);
    onCleanZipCode();
  };
  const handleBlur = (text = '') => {
    setEditing(false);
    if (!text && zipCode) setTimesLeftEmpty(times => times + 1);
    else if (text.length < COMPLETE_CODE) setProblem('incomplete');
  };

  const { freight, zipCode: field } = Localized.strings.components.delivery;
  return (
    <Ground>
      <VSeparator />
      <IconText
        icon="icon.custom.schedule.boxDeliveryArrow"
        iconType="redesignTheme.brand500"
        textColor="redesignTheme.brand500"
        text={freight.check}
      />
      <VSeparator small />
      <CepInput
        key={timesLeftEmpty}
        slim
        accessibilityLabel={Localized.strings.accessAvailability.checkAvailability.accessibility.inputCep}
        zipCode={zipCode}
        label={field.required}
        returnKeyType="done"
        isEditing={editing}
        cepProblem={(editing ? undefined : problem) ?? (zipCodeExists ? 'nowhere' : undefined)}
        onRetry={() => void handleCepSubmit(lastTyped.current)}
        onValueChange={handleOnValueChange}
        handleCepSubmit={handleBlur}
        // A press on the button may leave the field first.
        clearField={editing || problem ? handleCleanZipCode : undefined}
      />
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  paddingHorizontal: spacing.gutter,
  paddingBottom: spacing.small,
  backgroundColor: color.white,
}));
