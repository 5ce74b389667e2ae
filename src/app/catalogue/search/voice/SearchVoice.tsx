import { Window } from '@zq-bc/design-system';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { SafeRoom } from '~/app/components/foot-room';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { searchEvents } from '../searchEvents';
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
    searchEvents.voiceOpened();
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
