import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Spinner } from '~/app/components/spinner';
import { Body, H1 } from '~/app/components/typography';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** In the checkout's place while nobody knows whether the order stands. */
export function OrderInDoubtNotice() {
  const isOnline = useContainer(NetworkStatusProvider, state => state.hasInternetConnection);
  const { title, open, offline } = Localized.strings.checkout.inDoubt;
  return (
    <Announced>
      <Page>
        <Spinner />
        <H1 center>{title}</H1>
        <Body center>{isOnline ? open : offline}</Body>
      </Page>
    </Announced>
  );
}

const Page = styled(View)(({ spacing }) => ({
  flex: 1,
  justifyContent: 'center',
  gap: spacing.large,
  padding: spacing.large,
}));
