import { packageService } from '@zq-bc/ports';
import { VBox } from '~/app/components/layout';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { LinkRow } from './LinkRow';

/** Links to the conditions of exchange and return, and to help. */
export function ExchangeReturnConditionsCard() {
  const remoteConfig = Container.get(RemoteConfigService);
  const hasConditions = remoteConfig.getBoolean('enable_exchange_return_card_pdp');
  const hasHelp = remoteConfig.getBoolean('enable_help_card_pdp');
  const usesPackage = remoteConfig.getBoolean('enable_micro_4x_zolt');
  const ids = Localized.strings.automationTestId.productDetailPage;

  const openConditions = () => {
    if (usesPackage) packageService('ExchangeReturnConditionsScreenNavigation')?.navigate();
    else Navigation.navigate('ExchangeReturnConditions');
  };
  const openHelp = () => {
    Container.get(AnalyticsService).sendEvent('pdp_ajuda', {
      screenName: '/produto',
      eventCategory: 'ajuda',
      eventAction: 'clicou',
      eventLabel: 'ajuda',
    });
    if (usesPackage) packageService('HelpScreenNavigation')?.navigate();
    else Navigation.navigate('HelpPage');
  };

  if (!hasConditions && !hasHelp) return null;
  const { exchangeReturnConditions, help } = Localized.strings.productDetail;
  return (
    <VBox bgColor noGutter>
      {hasConditions && (
        <LinkRow
          hasDivisor
          title={exchangeReturnConditions}
          onPress={openConditions}
          {...addTestId(ids.returnAndExchangeConditions)}
        />
      )}
      {hasHelp && <LinkRow title={help} onPress={openHelp} {...addTestId(ids.help)} />}
    </VBox>
  );
}
