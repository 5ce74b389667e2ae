import { TitleFocus } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Scroll } from '~/app/components/layout';
import { Body, H1 } from '~/app/components/typography';
import { styled } from '~/app/core/theme';
import { onboardingEvents } from '../analytics';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigator } from '../components/TopNavigator';

interface PictureTextProps {
  image: string;
  title: string;
  description?: string;
  /** Each page's bar says the same. */
  isPage?: boolean;
}

export const PictureText = ({ image, title, description, isPage }: PictureTextProps) => (
  <Column>
    <AssetImage value={image} size="xxlarge" />
    {isPage ? (
      <TitleFocus>
        <H1 center>{title}</H1>
      </TitleFocus>
    ) : (
      <H1 center>{title}</H1>
    )}
    {description && <Body center>{description}</Body>}
  </Column>
);

interface OnboardingStepProps extends PictureTextProps {
  topTitle: string;
  goBack?: boolean;
  children: ReactNode;
}

/** A page of the invitation: a picture with texts, and what to do next at its foot. */
export const OnboardingStep = ({ topTitle, goBack, children, ...content }: OnboardingStepProps) => (
  <AdherencePage>
    <TopNavigator
      title={topTitle}
      goBack={goBack}
      closeButton
      closeAnalytics={() => onboardingEvents.closeOnboardingAdherence()}
    />
    <Scroll contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
      <PictureText isPage {...content} />
    </Scroll>
    <Foot>{children}</Foot>
  </AdherencePage>
);

const Column = styled(View)({ alignItems: 'center', gap: 16, padding: 24 });
const Foot = styled(View)({ gap: 16, padding: 16 });
