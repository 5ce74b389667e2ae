import { VBox } from '~/app/components/layout';
import { addTestId } from '~/app/core/format';
import { toExchangeConditions, toHelp } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { productEvents } from '../productEvents';
import { LinkRow } from './LinkRow';

/** Links to the conditions of exchange and return, and to help. */
export function ExchangeReturnConditionsCard() {
  const hasConditions = isOn('enable_exchange_return_card_pdp');
  const hasHelp = isOn('enable_help_card_pdp');
  const ids = Localized.strings.automationTestId.productDetailPage;

  const openHelp = () => {
    productEvents.helpOpened();
    toHelp()?.();
  };

  if (!hasConditions && !hasHelp) return null;
  const { exchangeReturnConditions, help } = Localized.strings.productDetail;
  return (
    <VBox bgColor noGutter>
      {hasConditions && (
        <LinkRow
          hasDivisor
          title={exchangeReturnConditions}
          onPress={toExchangeConditions()}
          {...addTestId(ids.returnAndExchangeConditions)}
        />
      )}
      {hasHelp && <LinkRow title={help} onPress={openHelp} {...addTestId(ids.help)} />}
    </VBox>
  );
}
