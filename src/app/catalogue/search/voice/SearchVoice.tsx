import { Window } from '@zq-bc/design-system';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { SafeRoom } from '~/app/components/foot-room';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { askForVoice } from './askForVoice';
import { SearchVoiceModal } from './SearchVoiceModal';

/** Searches for what the customer says. It is drawn from the press of the microphone until it calls `onClose`. */
export const SearchVoice = memo(function SearchVoice({ onClose }: { onClose: () => void }) {
  const [visible, setVisible] = useState(false);

  const open = useEffectEvent(async () => {
    const isAllowed = await askForVoice().catch(error => {
      captureException(error);
      return false;
    });
    if (isAllowed) setVisible(true);
    else onClose();
  });
  useEffect(() => {
    void open();
    Container.get(AnalyticsService).sendEvent(
      'busca_por_voz',
      {
        screenName: '/busca',
        eventCategory: 'busca_voz',
        eventAction: 'clicou',
        eventLabel: 'busca_por_voz',
      },
      PriorityLevelEvent.LEVEL_5,
    );
  }, []);

  return (
    <Window
      aria-label={Localized.strings.catalogue.voice.title}
      visible={visible}
      animationType="fade"
      onRequestClose={onClose}
    >
      <SafeRoom style={{ flex: 1, backgroundColor: 'white' }}>
        {visible && <SearchVoiceModal onClose={onClose} />}
      </SafeRoom>
    </Window>
  );
});
