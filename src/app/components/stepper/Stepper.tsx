import { Announced, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { type Ref, use, useImperativeHandle, useRef, useState } from 'react';
import { type HostInstance, Text, View } from 'react-native';
import { addTestId } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { handOnFocus } from '~/platform/focusView';
import { componentEvents } from '../componentEvents';
import { FormFieldContext } from '../form';
import { Spinner } from '../spinner';
import { StepperButton } from './StepperButton';
import { useDebouncedCallback } from './useDebouncedCallback';

export interface StepperHandle {
  /** Applies a value by the stepper's own rules. */
  updateValue(value: number): void;
  /** These set the shown number alone. */
  handleCategoryError(value: number): void;
  handleLastItemRemoved(value: number): void;
  /** The stepper has taken the place of the control that had the focus. */
  takeFocus(): void;
}

export interface StepperProps {
  initialValue?: number;
  /** The owner's `initialValue` replaces the shown number whenever the owner draws the stepper anew. */
  ctrlThroughProps?: boolean;
  min?: number;
  max?: number;
  step?: number;
  editable?: boolean;
  loading?: boolean;
  /** Quiet milliseconds after the last tap until the value is reported; read once. */
  debounceTime?: number;
  onValueChange?: (value: number, updateValue: (value: number) => void) => void;
  /** Told every new number at once, when its quiet time begins. */
  onChangeDebounce?: (value: number) => void;
  /** Asked before a raise. */
  shouldAllowValueChange?: (value: number) => Promise<boolean>;
  /** The product page's rules: plus ends at the maximum, minus at 1. */
  maxPdp?: boolean;
  minPdp?: boolean;
  /** What is counted, where a page has several steppers. */
  productName?: string;
  ref?: Ref<StepperHandle>;
}

const Box = styled(View)<{ loading?: boolean }>((_theme, { loading }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  width: '100%',
  height: 48,
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: tokens.colorBackground500,
  borderRadius: tokens.borderRadiusRounded,
  backgroundColor: loading ? tokens.colorContent300 : tokens.colorBackgroundWhite,
}));

const Quantity = styled(Text)({
  flex: 1,
  textAlign: 'center',
  color: tokens.colorContent900,
  fontFamily: tokens.fontFamilyGlobal,
  fontWeight: tokens.fontWeightRegular,
  fontSize: tokens.fontSizeTiny,
});

function showLimit(max: number): void {
  const message = `${Localized.strings.productDetail.messages.errors.limit}${max}`;
  showError(message);
}

/** Minus, a quantity, plus. The owner hears of the value once the customer has stopped tapping. */
export function Stepper(props: StepperProps) {
  const { initialValue, min = 0, max = Number.POSITIVE_INFINITY, step = 1, editable = true, loading } = props;
  const field = use(FormFieldContext);
  const [drawnFor, setDrawnFor] = useState(props);
  const [shown, setShown] = useState(() => {
    if (field && initialValue !== undefined) {
      throw new Error(
        '<Stepper> does not accept initialValue props when wrapped with <Form.Field>.          Use value or initialValue from <Form.Field> instead.',
      );
    }
    return initialValue ?? 0;
  });
  // React hands over the same properties when only the stepper's own number has changed.
  if (drawnFor !== props) {
    setDrawnFor(props);
    if (props.ctrlThroughProps) setShown(initialValue ?? 0);
  }
  const value = field ? Number(field.value ?? 0) : shown;

  const report = useDebouncedCallback(settled => {
    props.onValueChange?.(settled, updateValue);
    field?.onValueChange(settled, null);
  }, props.debounceTime ?? 0);

  function updateValue(next: number): void {
    if (next < 0) return;
    setShown(next);
    props.onChangeDebounce?.(next);
    report(next);
  }
  /** Where the taps lead to while the owner is being asked; those of the meantime are one more question. */
  const wanted = useRef<number>(undefined);
  const raise = async (next: number) => {
    const isAsking = wanted.current !== undefined;
    wanted.current = next;
    if (isAsking) return;
    try {
      let asked: number;
      do {
        asked = wanted.current;
        if (props.shouldAllowValueChange && !(await props.shouldAllowValueChange(asked))) break;
        updateValue(asked);
      } while (asked !== wanted.current);
    } catch (error) {
      captureException(error);
    }
    wanted.current = undefined;
  };
  const tapMinus = () => {
    const next = Math.max((wanted.current ?? value) - step, min);
    if (wanted.current === undefined) updateValue(next);
    else wanted.current = next;
  };
  const tapPlus = () => {
    const next = Math.max((wanted.current ?? value) + step, min);
    if (next > max) return showLimit(max);
    void raise(next);
    if (props.maxPdp && next === max) {
      showLimit(max);
      componentEvents.quantityLimitReached();
    }
  };
  const plus = useRef<HostInstance>(null);
  useImperativeHandle(props.ref, () => ({
    updateValue,
    handleCategoryError: setShown,
    handleLastItemRemoved: setShown,
    takeFocus: () => handOnFocus(plus.current),
  }));

  const isOff = !editable || Boolean(loading);
  const { productName } = props;
  const ids = Localized.strings.automationTestId.productItem;
  return (
    <Box loading={loading}>
      <StepperButton
        icon="zqicon-minus"
        disabled={props.minPdp ? value <= 1 : isOff || value <= min}
        onTap={tapMinus}
        accessibilityLabel={ids.buttonStepperMinus}
        accessibilityHint={productName}
        {...addTestId(ids.buttonStepperMinus)}
      />
      {loading ? (
        <Spinner size={12} color={tokens.colorContentWhite} style={{ flex: 1 }} />
      ) : (
        <Announced isChange>
          <Quantity accessibilityRole="text" {...addTestId(ids.productQtd)}>
            {String(value)}
          </Quantity>
        </Announced>
      )}
      <View ref={plus} collapsable={false}>
        <StepperButton
          icon="zqicon-plus"
          disabled={props.maxPdp ? value >= max : isOff}
          onTap={tapPlus}
          accessibilityLabel={ids.buttonStepperPlus}
          accessibilityHint={productName}
          {...addTestId(ids.buttonStepperPlus)}
        />
      </View>
    </Box>
  );
}
