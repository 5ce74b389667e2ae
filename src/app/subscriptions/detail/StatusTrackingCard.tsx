import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useState } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { useLargeText } from '~/app/core/theme';
import { InformativeMessage } from '../components/InformativeMessage';
import {
  ContainerWrapper,
  IconContainer,
  Label,
  LabelContainer,
  StatusHeader,
  TrackingBarContainer,
} from '../components/statusTrackingStyled';
import type { SubscriptionTracking } from '../data/SubscriptionRecord';
import { COMPONENTS_CONSTANTS } from '../texts/componentsConstants';
import { StatusTrackingBar } from './StatusTrackingBar';

const { PROGRESS, SCENERY } = COMPONENTS_CONSTANTS.COMPONENTS.STATUS_TRACKING;
const testID = 'status-tracking-card';

function NextDelivery({ description, append }: SubscriptionTracking) {
  return (
    <ContainerWrapper testID={`${testID}-wrapper`}>
      <InformativeMessage
        centralized
        icon="zqicon-calendar-month"
        iconColor={tokens.colorSubscription500}
        backgroundColor={tokens.colorSubscription100}
        testID="status-tracking-next-deliver"
      >
        <Label fontSmall regularWeight>
          {`${description ?? ''} `}
          <Label fontSmall>{append}</Label>
        </Label>
      </InformativeMessage>
    </ContainerWrapper>
  );
}

/** Where the current delivery of a subscription stands. */
export function StatusTrackingCard({ tracking }: { tracking?: SubscriptionTracking | null }) {
  const { scenary, progress, description, append } = tracking ?? {};
  const isFailure = scenary === PROGRESS.Failure;
  const isLarge = useLargeText();
  const [hasBar] = useState(!isFailure && progress !== 0);
  if (tracking && scenary === PROGRESS.NextDelivery) return <NextDelivery {...tracking} />;

  const picture = scenary && SCENERY[scenary]?.icon;
  const sentence = [description, !isFailure && append].filter(Boolean).join(' ');
  return (
    <ContainerWrapper enableBorder testID={`${testID}-wrapper`}>
      <StatusHeader bgcolor={isFailure ? tokens.colorFeedbackNegative100 : tokens.colorSubscription100}>
        <LabelContainer style={isLarge && { maxWidth: '100%' }}>
          <Label testID={`${testID}-description`}>{sentence}</Label>
        </LabelContainer>
        {picture && !isLarge && (
          <IconContainer>
            <AssetImage value={picture} height={84} />
          </IconContainer>
        )}
      </StatusHeader>
      {(hasBar || (isFailure && append)) && (
        <TrackingBarContainer>
          {isFailure && (
            <Label fontSmall regularWeight testID={`${testID}-append`}>
              {append}
            </Label>
          )}
          {hasBar && <StatusTrackingBar progress={progress} testID="status-tracking-bar" />}
        </TrackingBarContainer>
      )}
    </ContainerWrapper>
  );
}
