import { Announced, Icon } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { type Listening, listen } from '~/platform/speech';
import { searchEvents } from '../searchEvents';
import { SearchVoiceAnimation } from './SearchVoiceAnimation';

const LANGUAGE = 'pt-BR';
/** Until it listens, from what was heard until it stops, and from there until it searches. */
const BEFORE_START = 1000;
const BEFORE_STOP = 2000;
const BEFORE_SEARCH = 3000;

/** Listens, shows what it understood, and searches for that. */
export function SearchVoiceModal({ onClose }: { onClose: () => void }) {
  const [recognisedText, setRecognisedText] = useState('');
  const [isRecording, setRecording] = useState(false);
  const [term, setTerm] = useState('');
  const listening = useRef<Listening>(undefined);
  const hasResult = recognisedText !== '';

  useEffect(() => {
    const startRecording = () => {
      setRecording(true);
      try {
        listening.current = listen(LANGUAGE, {
          onResult: setRecognisedText,
          onFailure: () => setRecording(false),
        });
      } catch {
        setRecording(false);
      }
    };
    const timer = setTimeout(startRecording, BEFORE_START);
    return () => {
      clearTimeout(timer);
      listening.current?.destroy();
    };
  }, []);

  const handleVoiceResult = useEffectEvent(() => {
    setRecording(false);
    listening.current?.stop();
    setTerm(recognisedText);
  });
  useEffect(() => {
    if (!hasResult) return;
    const timer = setTimeout(handleVoiceResult, BEFORE_STOP);
    return () => clearTimeout(timer);
  }, [hasResult]);

  const handleSearch = useEffectEvent(() => {
    onClose();
    searchEvents.voiceSearched();
    Navigation.push('SearchResultsPage', { term, isVoiceSearch: true });
  });
  useEffect(() => {
    if (!term) return;
    const timer = setTimeout(handleSearch, BEFORE_SEARCH);
    return () => clearTimeout(timer);
  }, [term]);

  return (
    <Screen>
      <TouchableOpacityIcon
        accessibilityLabel={Localized.strings.general.close}
        onPress={onClose}
        style={{ alignSelf: 'flex-start' }}
      >
        <Icon symbol="zqicon-dismiss" size="medium" colorName="colorNeutralDark" />
      </TouchableOpacityIcon>
      <Announced isChange>
        <Words>
          {hasResult ? (
            <Heard>{recognisedText}</Heard>
          ) : (
            <Prompt>{Localized.strings.catalogue.voice.hint}</Prompt>
          )}
        </Words>
      </Announced>
      <SearchVoiceAnimation isPlaying={isRecording} />
    </Screen>
  );
}

const Screen = styled(View)(({ spacing }) => ({ flex: 1, padding: spacing.small }));

const Words = styled(View)(({ spacing }) => ({
  minHeight: 136,
  paddingTop: spacing.xxLarge,
  paddingHorizontal: spacing.small,
  paddingBottom: spacing.xxLarge,
}));

const Heard = styledText('large', 'bold', ({ color }) => ({ color: color.black }));

const Prompt = styled(Heard)(({ fontSize }) => ({ textAlign: 'center', fontSize: fontSize.xxMedium }));
