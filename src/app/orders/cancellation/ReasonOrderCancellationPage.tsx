import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, Text, View } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { Touchable } from '~/app/components/touchable';
import { TitleCancellation } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { type CancelReason, OrderProvider } from '../state/OrderProvider';
import { cancellationEvents } from './cancellationEvents';
import { ActionFooterBuy, share } from './pieces';

/** Asks why an order is to be cancelled. */
export function ReasonOrderCancellationPage({
  route: { key, params },
}: PageProps<'ReasonOrderCancellationPage'>) {
  const order = params?.order;
  const { reason, reasonTitle } = Localized.strings.cancellationOrder;
  const { color } = useTheme();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const [reasons, setReasons] = useState<readonly CancelReason[]>();
  const [chosen, setChosen] = useState<number>();
  const isAsked = useContainer(
    OrderProvider,
    ({ cancellations }) => order && cancellations[order.idString] !== undefined,
  );
  // Whoever goes back meanwhile finds the order, not a way to cancel it once more.
  useEffect(() => {
    if (isAsked) Navigation.close(key);
  }, [isAsked, key]);

  const open = useEffectEvent(() => {
    let isOpen = true;
    cancellationEvents.reasonsShown(order);
    Container.get(OrderProvider)
      .getCancelReasons()
      .then(found => isOpen && setReasons(found))
      .catch((error: Error) => {
        // A page that the customer has left takes none with it.
        if (!isOpen || !Navigation.close(key)) return;
        showError(error.message);
      });
    return () => {
      isOpen = false;
    };
  });
  useEffect(() => open(), []);

  function choose(value: number) {
    setChosen(value);
    scroll.current?.scrollToEnd({ animated: true });
  }

  function goOn() {
    cancellationEvents.reasonGiven(order, chosen);
    if (chosen) Navigation.push('ConfirmOrderCancellationPage', { order, valueSelected: chosen, detail: '' });
  }

  if (!reasons) {
    return <Waiting {...addTestId('loading')} />;
  }
  return (
    <Scroll
      ref={scroll}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: color.white }}
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between' }}
    >
      <Options role="radiogroup" aria-label={reasonTitle.TitleCancellation} {...addTestId('form')}>
        <TitleCancellation mb>{reasonTitle.TitleCancellation}</TitleCancellation>
        {reasons.map(({ value, label }) => (
          <ReasonOption
            key={value}
            label={label}
            value={value}
            isChosen={value === chosen}
            onPress={() => choose(value)}
          />
        ))}
      </Options>
      <ActionFooterBuy text={reason.atmButtonPrimaryFooter} disabled={!chosen} onTap={goOn} />
    </Scroll>
  );
}

interface ReasonOptionProps {
  label: string;
  value: number;
  isChosen: boolean;
  onPress: () => void;
}

const ReasonOption = ({ label, value, isChosen, onPress }: ReasonOptionProps) => (
  <Option isChosen={isChosen} role="radio" aria-checked={isChosen} aria-label={label} onPress={onPress}>
    <Circle isChosen={isChosen} {...addTestId(String(value))}>
      {isChosen && <Dot />}
    </Circle>
    <Label>{label}</Label>
  </Option>
);

const Waiting = styled(LoadingView)(({ color }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: color.white,
}));
const Options = styled(View)(({ spacing }) => ({ gap: 5, padding: spacing.gutter }));
const Option = styled(Touchable)<{ isChosen: boolean }>(({ color }, { isChosen }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  minHeight: 48,
  padding: 12,
  borderWidth: 1.1,
  borderRadius: 4,
  borderColor: isChosen ? color.cancellation.primary : color.cancellation.buttonDesactive,
}));
const Circle = styled(View)<{ isChosen: boolean }>(({ color }, { isChosen }) => {
  const side = share('width', 5);
  return {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: side / 2,
    borderColor: isChosen ? color.cancellation.primary : color.cancellation.desactive,
  };
});
const Dot = styled(View)(({ color }) => {
  const side = share('width', 2.5);
  return { width: side, height: side, borderRadius: side / 2, backgroundColor: color.cancellation.primary };
});
const Label = styled(Text)(({ fontFamily, redesignTheme }) => ({
  flex: 1,
  color: redesignTheme.color.gray.dark,
  fontFamily: fontFamily.OpenSans.regular,
  fontSize: 15,
  lineHeight: 22,
}));
