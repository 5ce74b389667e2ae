import { BRAND_TOKENS, Button, useChangeAnnouncement, useColumn, usePageName } from '@zq-bc/design-system';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { onboardingEvents } from '../analytics';
import { OnboardingData, type OnboardingPage } from './OnboardingData';
import { PictureText } from './OnboardingStep';

/** Where the pager is, and how it turns. */
function useOnboardingMethods(pages: readonly OnboardingPage[]) {
  const { width } = useColumn();
  const [currentIndex, setCurrentIndex] = useState(0);
  const scroller = useRef<ScrollViewInstance>(null);
  const view = pages[currentIndex]?.sendEvent;
  useEffect(() => {
    if (view) onboardingEvents.initialOnboardingAdherence(view);
  }, [view]);

  const scrollTo = (index: number) => scroller.current?.scrollTo({ x: index * width, animated: true });
  return {
    width,
    currentIndex,
    scroller,
    /** A page is the current one as soon as it covers half of the pager. */
    follow: (x: number) =>
      setCurrentIndex(Math.min(Math.max(Math.ceil(x / width - 0.5), 0), pages.length - 1)),
    scrollToNext: () => {
      scrollTo(currentIndex + 1);
      if (currentIndex === pages.length - 1) Navigation.push('OnboardingStart');
    },
    scrollToPrevious: () => {
      scrollTo(currentIndex - 1);
      if (currentIndex === 0) Navigation.push('OnboardingWelcome');
    },
  };
}

function OnboardingItem({ item, currentStep }: { item: readonly OnboardingPage[]; currentStep: number }) {
  const page = item[currentStep];
  return page ? <PictureText image={page.image} title={page.title} description={page.description} /> : null;
}

const OnboardingPaginator = ({
  data,
  currentStep,
}: {
  data: readonly OnboardingPage[];
  currentStep: number;
}) => (
  <Balls
    role="img"
    accessibilityLabel={Localized.strings.adherence.onboarding.page(currentStep + 1, data.length)}
  >
    {data.map(({ id }, index) => (
      <Ball key={id} isCurrent={index === currentStep} />
    ))}
  </Balls>
);

/** What the programme offers, page by page. */
export function OnboardingComponent() {
  const pages = OnboardingData();
  const { width, currentIndex, scroller, follow, scrollToNext, scrollToPrevious } =
    useOnboardingMethods(pages);
  const texts = Localized.strings.adherence.onboarding;
  usePageName(pages[0]?.title);
  const announced = useChangeAnnouncement(pages[currentIndex]?.title);
  return (
    <>
      <ScrollView
        {...announced}
        ref={scroller}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        style={{ flex: 1 }}
      >
        {pages.map(({ id }, index) => (
          <View key={id} aria-hidden={index !== currentIndex} style={{ width, height: '100%' }}>
            <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
              <OnboardingItem item={pages} currentStep={currentIndex} />
            </ScrollView>
          </View>
        ))}
      </ScrollView>
      <OnboardingPaginator data={pages} currentStep={currentIndex} />
      <Buttons>
        <Button styleType="ghost" label={texts.onboardingButtonGoBack} onPress={scrollToPrevious} />
        <View style={{ flex: 1 }}>
          <Button fullWidth label={texts.onboardingButtonContinue} onPress={scrollToNext} />
        </View>
      </Buttons>
    </>
  );
}

const Balls = styled(View)({ flexDirection: 'row', justifyContent: 'center', paddingVertical: 16 });
const Ball = styled(View)<{ isCurrent: boolean }>((_theme, { isCurrent }) => ({
  width: 10,
  height: 10,
  margin: 5,
  borderRadius: 5,
  backgroundColor: isCurrent ? BRAND_TOKENS.colorBackground400 : hues.dot,
}));
const Buttons = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 });
