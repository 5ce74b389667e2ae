import { useColumn } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { Platform, View } from 'react-native';
import { navigate } from '../../core/navigation';
import { openLink } from '../../core/openLink';
import { Button } from '../../kit/Button';
import { HtmlContent } from '../../kit/HtmlContent';
import { PartnerLogo } from '../../kit/PartnerLogo';
import { StepList } from '../../kit/StepList';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { Message } from '../../routes/Message';
import { Page } from '../../routes/Page';
import type { ShownPartner } from './PartnerDetail';
import { partnerInfo } from './partnerInfo';
import { partnerLabel } from './partnerLabel';

const withoutApp = ['casteli', 'tellmark'];

/** A partner's page, from the table of what there is to say */
export function PartnerDetailPage({ partner: { title, linkUrl = '' } }: { partner: ShownPartner }) {
  const { width } = useColumn();
  const { analyticsZQEvent } = useAnalytics();
  const label = partnerLabel(linkUrl);
  const partners = partnerInfo();
  const info = Object.hasOwn(partners, linkUrl) ? partners[linkUrl] : undefined;

  useEffect(() => {
    if (label) void analyticsZQEvent('screenView', `/zolt/${label}`);
  }, [analyticsZQEvent, label]);

  if (!info) {
    return (
      <Page title={title}>
        <Message
          title="Ainda não há detalhes deste parceiro"
          actions={[['Ver outros parceiros', () => navigate('JoinZolt')]]}
        />
      </Page>
    );
  }

  const { partnerPlayStore, partnerAppleStore, goToAppText, partnerName } = info.configuration;
  const store =
    partnerPlayStore &&
    partnerAppleStore &&
    Platform.select({ ios: partnerAppleStore, default: partnerPlayStore });
  const goToApp = () => {
    void analyticsZQEvent('interaction', {
      screenName: `/zolt/${label}`,
      eventCategory: label === 'vunn' ? 'ir_para_site' : 'ir_para_app',
      eventAction: 'clicou',
      eventLabel: label,
    });
    void openLink(store);
  };

  return (
    <Page title={title}>
      <View style={{ gap: 24, paddingVertical: 16 }}>
        <PartnerLogo partnerName={linkUrl} size={(width - 96) / 2} style={{ alignSelf: 'center' }} />
        <HtmlContent html={info.subtitle} style={{ paddingHorizontal: 16, textAlign: 'justify' }} />
        <StepList steps={info.boxes} />
        <View style={{ gap: 24, paddingHorizontal: 16 }}>
          {!withoutApp.includes(linkUrl) && (
            <Button
              text={goToAppText && partnerName ? `${goToAppText} ${partnerName}` : `Ir para o App ${title}`}
              iconSource="external-link-alt"
              iconRight
              disabled={!store}
              onPress={goToApp}
            />
          )}
          <Text type="body2" colorName="grey5">
            {info.description}
          </Text>
        </View>
      </View>
    </Page>
  );
}
