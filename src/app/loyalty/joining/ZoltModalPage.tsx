import { useSubmission } from '@zq-bc/ports';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { LSeparator, Scroll } from '~/app/components/layout';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { useVisitEffect } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { ZoltProvider } from '../ZoltProvider';
import { joiningEvents } from './joiningEvents';
import { leadOn } from './leadOn';

async function activateZoltProgram(): Promise<void> {
  const asker = Navigation.topKey();
  joiningEvents.activating();
  const flag = { name: 'ZOLT_APP', value: true };
  const answer = await mutate('update-zolt-flag', { flag }, { whenLost: 'repeat' });
  if (!answer) return;
  Container.get(ZoltProvider).setState({ zoltAppFlag: true });
  leadOn(asker, 'EmbeddedZolt');
}

/** Lets customers join for whom one tap isn't enough; they go on in the programme's own app. */
export function ZoltModalPage() {
  useVisitEffect(joiningEvents.activationOpened);
  const { color, theme } = useTheme();
  const [isActivating, submit] = useSubmission();
  const { activation, home } = Localized.strings.zolt;
  const isCalmitov = theme === ThemeFlavor.CALMITOV;
  const buttonColor = color.zolt.highlight[isCalmitov ? 'secondary' : 'primary'];
  return (
    <Root contentContainerStyle={{ flexGrow: 1, paddingVertical: 16, paddingHorizontal: 16 }}>
      <Row>
        <ImageIcon value={`icon.custom.zolt.${isCalmitov ? 'calmiTovZolt' : 'calmiQuorZolt'}`} />
        <Title role="heading">{home.cardTitle}</Title>
      </Row>
      <Row>
        <EmptySlot />
        <Description>{activation.description}</Description>
      </Row>
      {(['participate', 'get', 'exchange'] as const).map(name => (
        <Row key={name}>
          <ImageIcon value={`image.custom.zolt.${name}`} />
          <Column>
            <Action>{activation[name].title}</Action>
            <Placeholder>{activation[name].content}</Placeholder>
          </Column>
        </Row>
      ))}
      <LSeparator />
      <Row>
        <EmptySlot />
        <CallToAction>{activation.callToAction}</CallToAction>
      </Row>
      <LSeparator />
      <Foot>
        <Button.Primary
          expanded
          text={activation.buttonText}
          loading={isActivating}
          style={{ borderRadius: 4, borderColor: buttonColor, backgroundColor: buttonColor }}
          onTap={() => void submit(activateZoltProgram)}
          {...addTestId(Localized.strings.automationTestId.zolt.buttonParticipateZolt)}
        />
      </Foot>
    </Root>
  );
}

const SLOT = { width: 50, height: 40 };

const ImageIcon = ({ value }: { value: string }) => (
  <Slot>
    <AssetImage value={value} height={32} />
  </Slot>
);

const Root = styled(Scroll)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Row = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'flex-start',
  gap: spacing.gutter,
  paddingVertical: 12,
}));
const Column = styled(View)({ flex: 1 });
const Slot = styled(View)({ ...SLOT, alignItems: 'center', justifyContent: 'center' });
const EmptySlot = styled(View)({ width: SLOT.width });
const Words = styledText('medium', 'bold', ({ color }) => ({
  flexShrink: 1,
  color: color.zolt.neutral.dark,
}));
const Title = styledText('xLarge', 'bold', ({ color }) => ({ flex: 1, color: color.zolt.highlight.primary }));
const Description = Words;
const Action = Words;
const CallToAction = Words;
const Placeholder = styledText('small', 'regular', ({ color }) => ({
  paddingBottom: 16,
  color: color.zolt.neutral.medium,
}));
const Foot = styled(View)({ flexGrow: 1, justifyContent: 'flex-end', paddingTop: 24, paddingHorizontal: 8 });
