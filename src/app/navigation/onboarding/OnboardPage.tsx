import { useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Body, H3 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { AppPagePureComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { OnboardStep } from './AppOnboardSteps';
import { PageIndicator } from './PageIndicator';

export interface OnboardParams {
  onboardSteps?: OnboardStep[];
  /** Called when the customer has seen all steps; leaving early doesn't count. */
  onClose?: () => void;
}

const DEBOUNCE = 500;

function Carousel({ onboardSteps: steps = [], onClose }: OnboardParams) {
  const pager = useRef<FlatList<OnboardStep>>(null);
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const [currentPage, setCurrentPage] = useState(0);
  const { previous, next, done } = Localized.strings.general;
  const isFirst = currentPage === 0;
  const isLast = currentPage === steps.length - 1;

  const goTo = (index: number) => {
    if (index >= 0 && index < steps.length) pager.current?.scrollToIndex({ index });
  };
  const finish = () => {
    onClose?.();
    Navigation.dismissModal();
  };

  return (
    <Page>
      <FlatList
        ref={pager}
        onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
        data={steps}
        renderItem={({ item }) => <Step step={item} frame={frame} />}
        getItemLayout={(_, index) => ({ length: frame.width, offset: frame.width * index, index })}
        onScroll={({ nativeEvent }) =>
          setCurrentPage(Math.round(nativeEvent.contentOffset.x / (frame.width || 1)))
        }
        scrollEventThrottle={16}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        bounces={false}
      />
      <PageIndicator current={currentPage} total={steps.length} />
      <Buttons>
        {!isFirst && (
          <Button.Secondary text={previous} debounce={DEBOUNCE} onTap={() => goTo(currentPage - 1)} />
        )}
        <Button.Primary
          text={isLast ? done : next}
          style={isFirst && { flex: 1 }}
          debounce={DEBOUNCE}
          onTap={isLast ? finish : () => goTo(currentPage + 1)}
        />
      </Buttons>
    </Page>
  );
}

interface StepProps {
  step: OnboardStep;
  frame: { width: number; height: number };
}

function Step({ step: { title, description, img }, frame: { width, height } }: StepProps) {
  return (
    <OnboardStepStyled style={{ width, height }}>
      <AssetImage value={img} size="xlarge" />
      <VSeparator height={32} />
      <H3 center>{title}</H3>
      <VSeparator />
      <Body center>{description}</Body>
    </OnboardStepStyled>
  );
}

/** Walks the customer through a few steps. */
export class OnboardPage extends AppPagePureComponent<PageProps<'OnboardPage'>> {
  override render() {
    return <Carousel {...this.props.route.params} />;
  }
}

const Page = styled(View)(theme => ({ flex: 1, backgroundColor: theme.color.white }));

const OnboardStepStyled = styled(View)(theme => ({
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: theme.spacing.large,
}));

const Buttons = styled(View)(theme => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  gap: theme.spacing.medium,
  padding: theme.spacing.gutter,
  paddingVertical: theme.spacing.xLarge,
}));
