import { TitleFocus } from '@zq-bc/design-system';
import { useState } from 'react';
import { AccessibilityInfo, type AccessibilityProps, Platform } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { ModalBottomComponent } from '~/app/components/modal';
import { PickerSelection } from '~/app/components/picker-field';
import { Spinner } from '~/app/components/spinner';
import { Touchable } from '~/app/components/touchable';
import { Body, H3 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { LogService } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { QuantityForm } from './QuantityForm';
import { QuantityList } from './QuantityList';
import { getQuantityLabel, MORE, quantityOptions } from './quantityOptions';

interface CartItemQtySelectFieldProps {
  value: number;
  max?: number;
  disabled?: boolean;
  /** Shows only the number. */
  isShort?: boolean;
  /** The last choice is still on its way into the cart. */
  loading?: boolean;
  /** Asked at a tap. While something else is changing, the field may have to wait without showing it. */
  canOpen?: () => boolean;
  /** Asked before a quantity is reported. */
  shouldAllowQtyChange: (quantity: number) => Promise<boolean>;
  onValueChange: (quantity: number) => void;
  accessibilityLabel?: string;
  /** What the quantity is of, from `describedBy`. */
  described?: AccessibilityProps;
  testID?: string;
}

/** Shows how many units the cart holds and offers others. The number on show is always its owner's. */
export function CartItemQtySelectField(props: CartItemQtySelectFieldProps) {
  const { value, max, disabled, isShort, loading, shouldAllowQtyChange, onValueChange } = props;
  const { canOpen, accessibilityLabel, testID } = props;
  const [open, setOpen] = useState<'options' | 'form'>();
  const [hasWheel, setHasWheel] = useState(false);
  const isIOS = Platform.OS === 'ios';
  const label = getQuantityLabel(value);
  const close = () => setOpen(undefined);

  const show = async () => {
    // A screen reader's first flick at a wheel would change the cart already.
    const isWheel = isIOS && !(await AccessibilityInfo.isScreenReaderEnabled());
    if (canOpen?.() === false) return;
    setHasWheel(isWheel);
    // One that stands on "more" already can't be turned there.
    setOpen(isWheel && value > 5 ? 'form' : 'options');
  };
  const apply = async (quantity: number) => {
    const isAllowed = await shouldAllowQtyChange(quantity);
    if (isAllowed) onValueChange(quantity);
    return isAllowed;
  };
  const choose = (quantity: number) => {
    if (quantity === MORE) return setOpen('form');
    close();
    void apply(quantity);
  };
  const confirm = async (quantity: number) => {
    const isAllowed = await apply(quantity);
    if (isAllowed) close();
    return isAllowed;
  };
  /** The wheel shows again when the customer turns away from the form. */
  const dismiss = () => setOpen(hasWheel && open === 'form' ? 'options' : undefined);

  return (
    <>
      <Box
        disabled={disabled || loading}
        isShort={isShort}
        // iPhones have no word for a combobox.
        accessibilityRole={isIOS ? 'button' : 'combobox'}
        accessibilityValue={{ text: label }}
        // Its options open in a window over it.
        aria-expanded={false}
        actionName={Container.get(LogService).getActionName({ action: 'unidade', event: 'quantidade' })}
        onPress={show}
        {...{ accessibilityLabel, testID }}
        {...props.described}
      >
        <Body numberOfLines={1}>{isShort ? value : label}</Body>
        {loading ? (
          <Spinner size="small" />
        ) : (
          <AssetImage value="icon.atomic.chevronDown" size="xxsmall" type="secondary" />
        )}
      </Box>
      <QuantityList visible={!hasWheel && open === 'options'} onChoose={choose} onClose={close} />
      <ModalBottomComponent
        isHideCloseButton
        isVisible={open === 'form' || (hasWheel && open === 'options')}
        onClose={dismiss}
      >
        <TitleFocus>
          <H3>{Localized.strings.general.quantity}</H3>
        </TitleFocus>
        <VSeparator small />
        {open === 'form' && <QuantityForm quantity={value} max={max} onConfirm={confirm} />}
        {open === 'options' && (
          <PickerSelection
            items={quantityOptions}
            value={value > 5 ? MORE : value}
            accessibilityLabel={Localized.strings.general.quantity}
            onValueChange={quantity => choose(Number(quantity))}
          />
        )}
      </ModalBottomComponent>
    </>
  );
}

const Box = styled(Touchable)<{ isShort?: boolean }>(({ color, border, spacing }, { isShort }) => ({
  minWidth: isShort ? 84 : 128,
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: spacing.small,
  paddingHorizontal: spacing.small,
  borderWidth: 1,
  borderColor: color.grayDark,
  borderRadius: border.radius,
}));
