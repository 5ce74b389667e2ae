import { memo } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';

interface InvoiceProps {
  onDownloadTap?: () => void;
  loading?: boolean;
}

/** Opens an order's invoice. */
export const Invoice = memo(function Invoice({ onDownloadTap, loading }: InvoiceProps) {
  function open() {
    const { EVENT, SCREEN_NAME, EVENT_CATEGORY, EVENT_ACTION_CLICKED, EVENT_LABEL } =
      ANALYTICS_STRINGS.ORDER_DETAILS;
    const params = {
      screenName: SCREEN_NAME,
      eventCategory: EVENT_CATEGORY,
      eventAction: EVENT_ACTION_CLICKED,
      eventLabel: EVENT_LABEL,
    };
    Container.get(AnalyticsService).sendEvent(EVENT, params, PriorityLevelEvent.LEVEL_5);
    onDownloadTap?.();
  }
  return (
    <View style={{ marginBottom: 24 }}>
      <Button.Secondary
        small
        expanded
        text={Localized.strings.components.invoice.see_invoice}
        loading={loading}
        onTap={open}
      />
    </View>
  );
});
