/*
 * Frames the pages about the programme: visitors are sent on, a view is recorded whenever the page
 * comes to the front, and leaving is reported before going back.
 */
import type { ReactNode } from 'react';
import { goBack } from '../../core/navigation';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { Page } from '../../routes/Page';
import { useMemberPage } from '../../routes/useMemberPage';

/**
 * About and WhoWeAre are both recorded under this one path.
 */
export const ABOUT = 'minha-conta/sobre-a-zolt';

/** A page that tells members of the programme itself. */
export function AboutPage({ children }: { children: ReactNode }) {
  const { trackLogEvent } = useAnalytics();
  useMemberPage(ABOUT);
  const leave = () => {
    void trackLogEvent(ABOUT, 'clique:botao', 'voltar');
    goBack();
  };
  return (
    <Page testID="About Sobre a Zolt" title="Sobre a Zolt" onLeave={leave}>
      {children}
    </Page>
  );
}
