import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import type { Campaign, CampaignEvent } from './Campaign';
import { campaignSdk, type Subscription } from './sdk';
import { TargetTypes, TrackActionEvents } from './vocabulary';

interface Config<Props> {
  WrappedComponent: ComponentType<Props & CampaignProps>;
  target: string;
  /** What the kit is told when the component connects. */
  trackAction: string;
  /** The code of the campaigns that it takes, where several components share a place. */
  type?: string;
}

interface CampaignCallbacks {
  /** The customer's code; nothing while nobody is logged in. */
  userId?: string;
  onAppear?: (campaign: Campaign) => void;
  onClose?: (campaign: Campaign) => void;
  onTap?: (campaign: Campaign) => void;
}

/** What a campaign's component gets from the bridge. */
export interface CampaignProps {
  /** `copy` stays when the campaign has been closed, so that the kit can be told when its component goes. */
  mcpResponse: { original?: Campaign; copy?: Campaign };
  withZqMcpOnClose: () => void;
  withZqMcpOnTap: () => void;
  withZqMcpOnTrackAction: (name: string) => void;
  withZqMcpTrackDismissal: () => void;
  withZqMcpComponentWillUnmount: () => void;
  clearMcpState: () => void;
}

const isComplete = ({ data }: CampaignEvent): boolean =>
  Boolean(data) && Object.values(data ?? {}).every(Boolean);

/** Subscribes to a place's campaigns for a customer. Fails where there is no kit. */
async function connect(
  { target, trackAction }: Pick<Config<object>, 'target' | 'trackAction'>,
  userId: string | undefined,
  subscribe: (subscription: Subscription) => void,
  handle: (campaign: CampaignEvent) => void,
): Promise<void> {
  const sdk = campaignSdk();
  sdk.trackAction(trackAction);
  subscribe(sdk.subscribeTo(target, handle));
  if ((await sdk.getUserId()) !== userId) await sdk.setUserId(userId);
  sdk.setCampaignHandler(target);
}

/** Makes a component show the campaigns of one place. Without the kit it shows nothing. */
export function withZqMcp<Props extends object>({
  WrappedComponent,
  target,
  trackAction,
  type,
}: Config<Props>) {
  // biome-ignore lint/correctness/noComponentHookFactories: called once per component, when its module loads
  return function CampaignComponent(props: Props & CampaignCallbacks) {
    const { userId, onAppear, onClose, onTap } = props;
    const [mcpResponse, setMcpResponse] = useState<CampaignProps['mcpResponse']>({});

    const handle = useEffectEvent((event: CampaignEvent) => {
      if (!isComplete(event) || !event.data) return;
      if (target === TargetTypes.AppAirTraffic) {
        if (event.data.component !== type) return;
        campaignSdk().trackAction(TrackActionEvents.AppViewAirTrafficCampaign);
      }
      campaignSdk().trackImpression(event);
      const campaign = { ...event, data: event.data, target };
      onAppear?.(campaign);
      setMcpResponse({ original: campaign, copy: campaign });
    });

    useEffect(() => {
      let subscription: Subscription | undefined;
      let isGone = false;
      const subscribe = (made: Subscription) => {
        subscription = made;
        if (isGone) made.remove();
      };
      connect({ target, trackAction }, userId, subscribe, event => !isGone && handle(event)).catch(
        (error: Error) => console.warn(error.message),
      );
      return () => {
        isGone = true;
        subscription?.remove();
      };
    }, [userId]);

    const { original, copy } = mcpResponse;
    const clearMcpState = () => setMcpResponse({ copy });
    return (
      <WrappedComponent
        mcpResponse={mcpResponse}
        withZqMcpOnClose={() => {
          if (!original) return;
          campaignSdk().trackDismissal(original);
          onClose?.(original);
          clearMcpState();
        }}
        withZqMcpOnTap={() => {
          if (!original) return;
          campaignSdk().trackClickthrough(original);
          onTap?.(original);
        }}
        withZqMcpOnTrackAction={name => campaignSdk().trackAction(name)}
        withZqMcpTrackDismissal={() => original && campaignSdk().trackDismissal(original)}
        withZqMcpComponentWillUnmount={() => copy && campaignSdk().closeActiveCampaign(copy)}
        clearMcpState={clearMcpState}
        {...props}
      />
    );
  };
}
