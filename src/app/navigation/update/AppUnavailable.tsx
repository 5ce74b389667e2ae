import { TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body, H1 } from '~/app/components/typography';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { AppUnavailableProvider } from './AppUnavailableProvider';
import { FullPage } from './FullPage';
import { useHold } from './useHold';

export interface Notice {
  title?: string;
  body?: string;
  footer?: string;
}

/** Covers the app while it is switched off. */
export function AppUnavailable({ route }: PageProps<'AppUnavailablePage'>) {
  const { title, body, footer } = route.params ?? {};
  useHold(useContainer(AppUnavailableProvider, state => state.active));
  return (
    <FullPage>
      <Logo value="icon.custom.logo" />
      <Content>
        <AssetImage value="image.placeholder.appUnavailable" size="xlarge" />
        <TitleFocus>
          <H1 center>{title}</H1>
        </TitleFocus>
        <Body center>{body}</Body>
        <Body center>{footer}</Body>
      </Content>
    </FullPage>
  );
}

const Logo = styled(AssetImage)({ alignSelf: 'center', height: 48 });
const Content = styled(View)({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 });
