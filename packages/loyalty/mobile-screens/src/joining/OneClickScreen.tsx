/*
 * Asks for the customer's status flag and lets the controller navigate by it; the screen itself
 * draws nothing but loading and failure.
 */
import { Frame, Loaded, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { LoyaltyStatusFlag } from '@zq-bc-loyalty/business-impl/contracts';
import { answerOf } from '../answerOf';

/** Leads to what the customer has come to in the programme. */
export function OneClickScreen({ route }: ScreenProps) {
  const standing = useRefInject('GetStatusFlagController');
  const oneClick = useRefInject('OneClickController');
  // Fetching and navigating are one load on purpose: if either rejects, `Loaded` shows the
  // failure, and its retry runs both again.
  const lead = async () => {
    const flag = await answerOf<LoyaltyStatusFlag | null>((onStatusFlagSuccess, onStatusFlagError) => {
      standing.subscribeStatusFlagReducer({ onStatusFlagSuccess, onStatusFlagError });
      return standing.getStatusFlag();
    });
    // `route.key` tells the controller which screen it navigates from.
    await oneClick.resolveNavigate(flag, route.key);
  };
  return (
    <Frame>
      <Loaded load={lead} symbol="zqicon-coin-outline" failure="Não conseguimos abrir o programa Zolt.">
        {() => null}
      </Loaded>
    </Frame>
  );
}
