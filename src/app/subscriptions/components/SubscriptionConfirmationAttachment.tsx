import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { styled } from '~/app/core/theme';
import { Label } from './Label';

interface SubscriptionConfirmationAttachmentProps<Data> {
  strings?: { title: string; description: string; textButton: string };
  /** What `onTap` gets when the customer agrees. */
  data: Data;
  /** Closes the sheet when all is done. */
  onTap: (data: Data) => Promise<void>;
}

/** Asks whether a subscription is to have another address or card. */
export function SubscriptionConfirmationAttachment<Data>({
  strings,
  data,
  onTap,
}: SubscriptionConfirmationAttachmentProps<Data>) {
  const [loading, submit] = useSubmission();
  const testID = 'subscription-confirmation-attachment';
  return (
    <Wrapper testID={`${testID}-wrapper`}>
      <Title role="heading" testID={`${testID}-title`}>
        {strings?.title}
      </Title>
      <Description testID={`${testID}-description`}>{strings?.description}</Description>
      <Button.Subscription
        expanded
        text={strings?.textButton}
        loading={loading}
        onTap={() => void submit(() => onTap(data))}
        testID={`${testID}-button`}
      />
    </Wrapper>
  );
}

const Wrapper = styled(View)({ alignItems: 'center', rowGap: 16, padding: 16 });
const Title = styled(Label)({ fontWeight: tokens.fontWeightBold, fontSize: tokens.fontSizeTiny });
const Description = styled(Label)({ textAlign: 'center', color: tokens.colorContent700 });
