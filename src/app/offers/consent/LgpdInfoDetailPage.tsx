import { ScrollView, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { H1, Link } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { styled } from '~/app/core/theme';
import { consentEvents } from './consentEvents';
import { LgpdRemovalAccount } from './LgpdRemovalAccount';

export interface TopicParams {
  title: string;
  description: string;
  icon: string;
  /** Leads to the privacy policy. */
  textHighlight?: string;
}

function openPolicy(): void {
  consentEvents.policyOpened();
  Navigation.push('PrivacyPage');
}

/** Why the customer is asked for a consent. */
export function LgpdInfoDetailPage({ route }: PageProps<'LgpdInfoDetailPage'>) {
  const { title, description, icon, textHighlight } = route.params ?? {};
  return (
    <Page contentContainerStyle={{ flexDirection: 'row', gap: 16, padding: 16 }}>
      {icon && <AssetImage value={icon} size="medium" />}
      <View style={{ flex: 1, alignItems: 'flex-start' }}>
        <H1>{title}</H1>
        <VSeparator />
        <LgpdRemovalAccount>
          {description}{' '}
          {textHighlight && (
            <Link role="link" onPress={openPolicy}>
              {textHighlight}
            </Link>
          )}
        </LgpdRemovalAccount>
      </View>
    </Page>
  );
}

const Page = styled(ScrollView)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
