import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { addTestId, fastDeliveryTestID } from '~/app/core/format';
import { styled } from '~/app/core/theme';
import { componentEvents } from '../componentEvents';
import {
  Flag,
  FlagFastDelivery,
  FlagImmediateApproval,
  FlagImmediateApprovalText,
  FlagText,
  FlagTextFastDelivery,
} from '../flag';
import { FreeShipping } from '../freight-tags';
import { DividerGray } from '../layout';
import { RadioField, type RadioFieldProps } from '../radio-field';
import { Body, BodySecondary, styledText } from '../typography';

export interface RadioItemProps extends Omit<RadioFieldProps, 'children' | 'isChildrenNotText'> {
  label: string;
  /** A second line, such as when a delivery arrives. */
  description?: string | null;
  /** What stands at the right: a price, or the text of a tag. */
  value?: string | null;
  /** Shows the value as a tag. */
  useFlag?: boolean;
  /** Gives the tag the colours of an approval at once. */
  prioritizePix?: boolean;
  isFastDelivery?: boolean;
  /** The benefit card pays the freight. */
  showFreeShipping?: boolean;
  /** Stands in place of the value. */
  end?: ReactNode;
  divisor?: boolean;
  noGutter?: boolean;
  /** Notes that belong to this option. */
  children?: ReactNode;
}

function Value({ value, useFlag, prioritizePix, isFastDelivery, showFreeShipping, end }: RadioItemProps) {
  if (end) return end;
  if (showFreeShipping) return <FreeShipping isFreeShipping />;
  if (!value) return null;
  if (isFastDelivery) {
    return (
      <FlagFastDelivery {...addTestId(fastDeliveryTestID)}>
        <FlagTextFastDelivery>{value}</FlagTextFastDelivery>
      </FlagFastDelivery>
    );
  }
  if (!useFlag) return <Price>{value}</Price>;
  if (prioritizePix) {
    return (
      <FlagImmediateApproval>
        <FlagImmediateApprovalText>{value}</FlagImmediateApprovalText>
      </FlagImmediateApproval>
    );
  }
  return (
    <Flag>
      <FlagText>{value}</FlagText>
    </Flag>
  );
}

/** One of a few options, with what it costs or why to take it. It stands in the `Form.Field` that holds the choice. */
export function RadioItem(props: RadioItemProps) {
  const { label, description, children, divisor, noGutter, ...rest } = props;
  const { value, useFlag, prioritizePix, isFastDelivery, showFreeShipping, end, ...radio } = rest;
  const isFastShown = Boolean(isFastDelivery && value);
  const isValueNamed = Boolean(value) && !end && !showFreeShipping;
  useEffect(() => {
    if (isFastShown) componentEvents.fastDeliveryShown();
  }, [isFastShown]);

  return (
    <Ground noGutter={noGutter}>
      <Row>
        <Choice>
          <RadioField
            accessibilityLabel={[label, description, isValueNamed && value].filter(Boolean).join(', ')}
            {...radio}
            isChildrenNotText
          >
            <Body>{label}</Body>
            {Boolean(description) && <BodySecondary>{description}</BodySecondary>}
          </RadioField>
        </Choice>
        <View aria-hidden={isValueNamed}>
          <Value {...props} />
        </View>
      </Row>
      {children}
      {divisor && <DividerGray />}
    </Ground>
  );
}

const Ground = styled(View)<{ noGutter?: boolean }>(({ color, spacing }, { noGutter }) => ({
  paddingHorizontal: noGutter ? 0 : spacing.gutter,
  backgroundColor: color.white,
}));
// Large letters put the value below.
const Row = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'flex-end',
  columnGap: 12,
});
const Choice = styled(View)({ flexGrow: 1, flexShrink: 1, flexBasis: 140 });

const Price = styledText('medium', 'medium', ({ color }) => ({ color: color.black }));
