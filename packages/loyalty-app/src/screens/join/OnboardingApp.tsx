import { useAnnouncement, useColumn } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Swiper, type SwiperHandle } from '../../kit/Swiper';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useWelcome } from '../../providers/WelcomeProvider';
import { pictures } from './pictures';

const slides = [
  [pictures.OnboardingOne, 'A Zolt é uma plataforma para você ganhar pontos e depois trocar por prêmios.'],
  [
    pictures.OnboardingTwo,
    'Você junta pontos nas suas compras do dia a dia, nas marcas que você já conhece...',
  ],
  [pictures.OnboardingThree, '... Também pode transferir os pontos do Bexo para a Zolt.'],
  [
    pictures.OnboardingFour,
    'Depois é só trocar pontos zolt por descontos e produtos que você realmente usa.',
  ],
] as const;

const last = slides.length - 1;

/** Explains the programme on the first visit to its own app. */
export function OnboardingApp() {
  const { firstAccess } = useWelcome();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const { width } = useColumn();
  const swiper = useRef<SwiperHandle>(null);
  const [slideIndex, setSlideIndex] = useState(0);
  useAnnouncement(slides[slideIndex]?.[1]);

  const reportSlide = (index: number) => {
    if (firstAccess) void trackScreenView('page_view', `onboarding/${index + 1}`);
  };
  const begin = useEffectEvent(() => reportSlide(0));
  useEffect(() => begin(), []);

  const follow = (index: number) => {
    const label = index < slideIndex ? 'voltar' : 'avancar';
    if (firstAccess) void trackLogEvent(`onboarding:${slideIndex + 1}`, 'clique:botao', label);
    reportSlide(index);
    setSlideIndex(index);
  };

  const goOn = () => {
    if (slideIndex < last) {
      swiper.current?.scrollTo(slideIndex + 1);
      return;
    }
    void trackLogEvent(`onboarding:${slideIndex + 1}`, 'clique:botao', 'avancar');
    navigate('Welcome');
  };

  return (
    <View style={{ flex: 1 }}>
      <Swiper ref={swiper} loop={false} onIndexChanged={follow}>
        {slides.map(([Picture, text]) => (
          <ScrollView key={text} showsVerticalScrollIndicator={false} contentContainerStyle={styles.slide}>
            <Picture width={width} height={(width * 316) / 360} style={{ flexShrink: 1 }} />
            <Text type="h2" align="center" style={{ paddingHorizontal: 16 }}>
              {text}
            </Text>
          </ScrollView>
        ))}
      </Swiper>
      <Button
        text="Avançar"
        buttonBackgroundColor="primaryLight"
        style={{ width: 120, alignSelf: 'center', marginTop: 8, marginBottom: 48 }}
        onPress={goOn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slide: {
    flexGrow: 1,
    // In a browser's low window the picture makes room for the text. Phones would no longer scroll.
    flexShrink: Platform.OS === 'web' ? 1 : 0,
    justifyContent: 'center',
    gap: 24,
    paddingBottom: 48,
  },
});
