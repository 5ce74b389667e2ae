import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { apiClient } from '../core/clients';
import { storage } from '../core/storage';
import { loadConfigFeature } from '../store/configFeature';
import { dispatch, getState } from '../store/store';
import { useAuth } from './AuthProvider';
import { type ApiConfig, find, initialConfig, toConfig } from './apiConfig';
import { createProvider } from './createProvider';
import { useMain } from './MainProvider';
import { useParams } from './ParamsProvider';
import { useBackOnline } from './useBackOnline';

const messagesStorage = storage('@MSGSDEFAULT');

function useApiConfigValue() {
  const { partner } = useParams();
  const { accessTokenSec4u } = useAuth();
  const { memberNumberContext } = useMain();
  const [config, setConfig] = useState(initialConfig);
  const hasFailed = useRef(false);

  /** Tells whether the programme has answered. */
  async function getConfig(): Promise<boolean> {
    try {
      const { data } = await apiClient.get<object>('config');
      const next = toConfig(data);
      setConfig(next);
      hasFailed.current = false;
      const messageOf = (type: string) => next.businessMessages.find(message => message.type === type);
      if (next.businessMessages.length > 0) {
        const messages = { Availability: messageOf('Availability'), MGMmessages: messageOf('MGMmessages') };
        await messagesStorage.setItem(JSON.stringify(messages)).catch(() => {});
      }
      return true;
    } catch {
      // What was known before holds on.
      hasFailed.current = true;
      return false;
    }
  }
  const load = useEffectEvent(getConfig);

  // biome-ignore lint/correctness/useExhaustiveDependencies: visitors and members get different settings
  useEffect(() => {
    if (partner) void load();
  }, [partner, accessTokenSec4u]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: visitors and members get different switches
  useEffect(() => {
    if (partner) dispatch(loadConfigFeature(memberNumberContext));
  }, [partner, accessTokenSec4u, memberNumberContext]);

  useBackOnline(() => {
    if (hasFailed.current) void getConfig();
    if (getState().configFeatureReducer.error) dispatch(loadConfigFeature(memberNumberContext));
  });

  return {
    config,
    getConfig,
    async getBusinessMessages(type: string) {
      const message = config.businessMessages.find(entry => entry.type === type);
      if (!message) throw new Error('Message not found');
      return message;
    },
    /** The value of this name in one of the lists, such as the "appStores". */
    getConfigByName(section: keyof ApiConfig, name: string): string {
      return find(config[section], name);
    },
    /** The help centre's address for this member. It carries no token. */
    callRightNow: (url: string, member: string) => `${url}?member=${member}&OriginApp=${partner}&Entrada=App`,
  };
}

export const [ApiConfigProvider, useApiConfig] = createProvider(useApiConfigValue);
