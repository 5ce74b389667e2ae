import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { onLink } from './linkSources';
import { openPath } from './linkState';

/**
 * The navigator takes in links that come while the app runs on phones only. In a browser this does it, for the links
 * that the app's own screens open.
 */
export function useBrowserLinks({ prefixes, config }: LinkingOptions<ParamListBase>): void {
  const open = useEffectEvent((link: string) => {
    const prefix = prefixes?.find(each => link.startsWith(each));
    if (prefix) openPath(link.slice(prefix.length), config);
  });
  useEffect(() => (Platform.OS === 'web' ? onLink(link => open(link)) : undefined), []);
}
