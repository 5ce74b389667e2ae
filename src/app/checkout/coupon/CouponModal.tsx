import { TitleFocus } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { type FieldError, Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { ModalBottomComponent } from '~/app/components/modal';
import { TextField } from '~/app/components/text-field';
import { H2 } from '~/app/components/typography';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import type { RequestFailure } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { showPaymentError } from '~/app/payment/shared';
import { couponEvents } from './couponEvents';

interface CouponModalProps {
  /** The coupon is checked for this place. */
  zipCode: string;
  isVisible: boolean;
  onClose: () => void;
  onAddCoupon: () => void;
}

const FAULT_SHOWN_FOR: number = 7000;
const FIELD = 'coupon';

/** Takes a coupon by its code. */
export function CouponModal({ zipCode, isVisible, onClose, onAddCoupon }: CouponModalProps) {
  const { icon, label, inputLabel, requiredMessage, addCouponButtonLabel, successMessage } =
    Localized.strings.checkout.coupon;
  const [loading, run] = useSubmission();
  const [externalErrors, setExternalErrors] = useState<FieldError[]>([]);
  useEffect(() => {
    if (isVisible) couponEvents.formShown();
  }, [isVisible]);

  function onSuccess() {
    couponEvents.applied();
    FlashMessageService.show({
      type: FlashMessageType.Success,
      message: successMessage,
      icon: 'icon.custom.checkSuccess',
    });
    onClose();
    onAddCoupon();
  }
  function onError(failure: RequestFailure) {
    const { message, isRefusal } = failure;
    couponEvents.failed(message);
    if (isRefusal) setExternalErrors([{ name: 'couponError', message }]);
    else {
      showPaymentError(message, FAULT_SHOWN_FOR);
      onClose();
    }
  }
  async function add(coupon: string) {
    couponEvents.codeSent();
    const { error } = await Container.get(CartProvider).applyCoupon(coupon, zipCode);
    if (error?.isForNobody) onClose();
    else if (error) onError(error);
    else onSuccess();
  }
  function submit({ data, error }: FormSubmitResult) {
    const isRefusedOnly = externalErrors.length > 0;
    if (isRefusedOnly || Object.keys(error).length > 0) return;
    void run(() => add(data[FIELD]));
  }
  return (
    <ModalBottomComponent isVisible={isVisible} onClose={onClose}>
      <View style={{ flexDirection: 'row', alignItems: 'center', columnGap: 12 }}>
        <AssetImage value={icon} size="xsmall" type="primary" />
        <TitleFocus>
          <H2>{label}</H2>
        </TitleFocus>
      </View>
      <VSeparator />
      <Form onSubmit={submit}>
        <Form.Field
          name={FIELD}
          validators={[Validators.Required(requiredMessage)]}
          externalErrors={externalErrors}
          onValueChange={() => {
            if (externalErrors.length) setExternalErrors([]);
          }}
        >
          <InputLabelOverField label={inputLabel}>
            <TextField autoCapitalize="none" placeholder=" " accessibilityLabel={inputLabel} />
          </InputLabelOverField>
        </Form.Field>
        <VSeparator />
        <Form.Submit>
          <Button.BuyAndPickup
            expanded
            text={addCouponButtonLabel}
            accessibilityLabel={addCouponButtonLabel}
            accessibilityRole="button"
            loading={loading}
          />
        </Form.Submit>
      </Form>
    </ModalBottomComponent>
  );
}
