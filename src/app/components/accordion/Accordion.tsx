import { Animate } from '@zq-bc/design-system';
import { type ComponentType, memo, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';
import { AnimatedAssetImage } from '../asset-image';
import type { TouchableProps } from '../touchable';
import {
  AccordionContentStyled,
  AccordionContentWrapperStyled,
  AccordionHeaderChevronStyled,
  AccordionHeaderContentStyled,
  AccordionHeaderStyled,
} from './accordionStyled';

const RUN = { duration: 300, easing: Easing.inOut(Easing.quad), useNativeDriver: false };

interface AccordionProps<Id> extends Pick<TouchableProps, 'accessible' | 'accessibilityLabel' | 'testID'> {
  header?: ComponentType;
  children?: ReactNode;
  isExpanded?: boolean;
  /** Told of every tap, with the state that it asks for. */
  onHeaderTap?: (accordionId: Id, expanded: boolean) => void;
  accordionId?: Id;
  /** Makes it a row that leads elsewhere: it neither opens nor closes, and its chevron points right. */
  chevron?: boolean;
  hideIcon?: boolean;
  hasDivisor?: boolean;
  isTransparent?: boolean;
}

/** A section that opens and closes under its header. */
function AccordionSection<Id>({
  header: Header,
  children,
  isExpanded = false,
  onHeaderTap,
  accordionId,
  chevron = false,
  hideIcon = false,
  hasDivisor = false,
  isTransparent = false,
  ...pressable
}: AccordionProps<Id>) {
  const [isOpen, setOpen] = useState(isExpanded);
  /** Phones pay for each view, and most sections are never opened. */
  const [isDrawn, setDrawn] = useState(isExpanded);
  const [height] = useState(() => new Animated.Value(0));
  const [spin] = useState(() => new Animated.Value(isExpanded ? 1 : 0));
  const contentHeight = useRef(0);
  const [isRunning, setRunning] = useState(false);
  /** Where it is or goes, and whether it runs, for a `measure` that browsers call late. */
  const now = useRef({ isOpen: isExpanded, isRunning: false });

  const toggle = (open: boolean) => {
    if (now.current.isRunning) return;
    now.current = { isOpen: open, isRunning: true };
    setDrawn(true);
    setRunning(true);
    Animated.parallel([
      Animate.timing(spin, { ...RUN, toValue: open ? 1 : 0 }),
      Animate.timing(height, { ...RUN, toValue: open ? contentHeight.current : 0 }),
    ]).start(() => {
      now.current.isRunning = false;
      setRunning(false);
      // The content may have grown on the way.
      height.setValue(open ? contentHeight.current : 0);
      setOpen(open);
    });
  };

  const follow = useEffectEvent((open: boolean) => {
    if (open !== isOpen) toggle(open);
  });
  useEffect(() => follow(isExpanded), [isExpanded]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    if (measured > 0) contentHeight.current = measured;
    if (!now.current.isRunning) height.setValue(now.current.isOpen ? measured : 0);
  };

  const turn = chevron ? '270deg' : spin.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <>
      {Header && (
        <AccordionHeaderStyled
          // The row around it is the link.
          accessible={!chevron}
          focusable={!chevron}
          {...pressable}
          isTransparent={isTransparent}
          accessibilityRole={chevron ? undefined : 'button'}
          aria-expanded={chevron ? undefined : isOpen}
          disabled={chevron}
          // Its height is known by the time that the finger is lifted.
          onPressIn={() => setDrawn(true)}
          onPress={() => {
            onHeaderTap?.(accordionId as Id, !isOpen);
            toggle(!isOpen);
          }}
        >
          <AccordionHeaderContentStyled>
            <Header />
          </AccordionHeaderContentStyled>
          {!hideIcon && (
            <AccordionHeaderChevronStyled>
              <AnimatedAssetImage
                value="icon.atomic.chevronDown"
                type="secondary"
                size="xsmall"
                style={{ transform: [{ rotate: turn as string }] }}
              />
            </AccordionHeaderChevronStyled>
          )}
        </AccordionHeaderStyled>
      )}
      <AccordionContentStyled hasDivisor={hasDivisor} style={{ height }} aria-hidden={!isOpen}>
        <AccordionContentWrapperStyled isShown={isOpen || isRunning} onLayout={measure}>
          {isDrawn && children}
        </AccordionContentWrapperStyled>
      </AccordionContentStyled>
    </>
  );
}

export const Accordion = memo(AccordionSection) as typeof AccordionSection;
