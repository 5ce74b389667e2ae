import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

export function NewFeedbackAlertSuccess() {
  const { success, newOpinionImportant } = Localized.strings.feedback;
  return (
    <Column>
      <AssetImage value="image.custom.newFeedbackNssSuccess" size="xlarge" />
      <Announced>
        <Thanks>{success.newThanks}</Thanks>
      </Announced>
      <Explanation>{newOpinionImportant}</Explanation>
    </Column>
  );
}

const Column = styled(View)({ alignItems: 'center', gap: 8, padding: 24 });
const Thanks = styledText('medium', 'bold', ({ color }) => ({
  textAlign: 'center',
  color: color.buyAndPickUp.lightGrayText,
}));
const Explanation = styledText('small', 'regular', ({ color }) => ({
  textAlign: 'center',
  color: color.buyAndPickUp.content500,
}));
