import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Body } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** Stands in place of a part of the page that could not be loaded. */
export const PartFailed = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <Message>
    <Announced>
      <Body center>{text}</Body>
    </Announced>
    <Button.Secondary small text={Localized.strings.zolt.home.tryAgain} onTap={onRetry} />
  </Message>
);

const Message = styled(View)(({ spacing }) => ({
  alignItems: 'center',
  gap: spacing.regular,
  padding: spacing.gutter,
}));
