import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const send = (name: string, params: object) =>
  Container.get(AnalyticsService).sendEvent(name, params, PriorityLevelEvent.LEVEL_ZOLT);

/** Tells each time that the page comes to the front. */
export function useScreenView(screenName: string): void {
  useFocusEffect(useCallback(() => send('screenView', { screenName }), [screenName]));
}

export const tellClick = (name: string, screenName: string, eventCategory: string, eventLabel: string) =>
  send(name, { screenName, eventCategory, eventAction: 'clicou', eventLabel });
