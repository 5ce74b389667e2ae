import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

const initial = {
  /** The member has answered whether their data may be used. */
  updateFacebookOnce: false,
  /** The stored answer, "true" or "false" */
  facebookPolicyStorage: null as string | null,
};

interface Inputs {
  FBSettings?: { initializeSDK(): void };
}

const createOperations = (self: ProviderState<typeof initial, Inputs>) => ({
  /** Does nothing inside a shop, which hands no such kit in. */
  async initializeFBSDK(): Promise<void> {
    self.inputs.FBSettings?.initializeSDK();
  },
  setUpdateFacebookOnce: (updateFacebookOnce: boolean) => self.change({ updateFacebookOnce }),
  setFacebookPolicyStorage: (facebookPolicyStorage: string | null) => self.change({ facebookPolicyStorage }),
});

function useFacebookSDKValue() {
  const { FBSettings } = useParams();
  return useProviderState(initial, createOperations, { FBSettings });
}

export const [FacebookSDKProvider, useFacebookSDK] = createProvider(useFacebookSDKValue);
