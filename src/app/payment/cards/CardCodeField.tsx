import { TitleFocus } from '@zq-bc/design-system';
import { codeLengthOf } from '@zq-bc-account/business-impl/contracts';
import { Fragment, useEffect, useRef, useState } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { InputLabelOverField } from '~/app/components/field-label';
import { type FieldStore, Form, Validators } from '~/app/components/form';
import { LinkButton } from '~/app/components/link-button';
import { ModalComponent } from '~/app/components/modal';
import { TextField } from '~/app/components/text-field';
import { Body, H3 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

function ModalWhatIsCvv({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { types, description } = Localized.strings.whatIsCvv;
  return (
    <ModalComponent isVisible={isVisible} onClose={onClose}>
      <AssetImage value="image.custom.cardCvv" size="large" />
      {[3, 4].map(digits => (
        <Fragment key={digits}>
          <TitleFocus isWeak={digits !== 3}>
            <H3>{types[digits]}</H3>
          </TitleFocus>
          <Body>{description(digits)}</Body>
        </Fragment>
      ))}
    </ModalComponent>
  );
}

interface CardCodeFieldProps {
  /** Not set while nobody knows it. */
  brand?: string;
  /** What the bank said of the last code. */
  refusal?: string;
  /** Called as soon as another code is typed. */
  onRetype?: () => void;
  onValueChange?: (code?: string) => void;
}

/** The security code, which is asked for at every purchase. Some brands' has four digits. */
export function CardCodeField(props: CardCodeFieldProps) {
  const { brand, refusal, onRetype, onValueChange } = props;
  const [isHelpOpen, setHelpOpen] = useState(false);
  const field = useRef<FieldStore>(null);
  // A refused code has been taken out of the field, which then says why it is empty.
  useEffect(() => {
    if (refusal) field.current?.validate(field.current.state.value);
  }, [refusal]);
  const { label, required, min, minInternational } = Localized.strings.form.creditCard.code;
  const length = brand ? codeLengthOf(brand) : 3;
  const hasLength = brand ? Validators.ExactLength : Validators.MinLength;
  return (
    <>
      <Form.Field
        name="card.code"
        fieldRef={field}
        validators={[
          Validators.Required(refusal ?? required),
          hasLength(length, length === 4 ? minInternational : min),
        ]}
        onValueChange={(code?: string) => {
          if (code) onRetype?.();
          onValueChange?.(code);
        }}
      >
        <InputLabelOverField label={label}>
          <TextField
            // Always with room for four: a card that is filled in at once is there before its brand is known.
            type={TextField.Type.CardCodeInternational}
            autoComplete="cc-csc"
            secureTextEntry
            placeholder=" "
          />
        </InputLabelOverField>
      </Form.Field>
      <LinkButton text={Localized.strings.whatIsCvv.question} onTap={() => setHelpOpen(true)} />
      <ModalWhatIsCvv isVisible={isHelpOpen} onClose={() => setHelpOpen(false)} />
    </>
  );
}
