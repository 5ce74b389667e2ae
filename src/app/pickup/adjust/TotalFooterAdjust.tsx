import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface TotalFooterAdjustProps {
  buttonText: string;
  buttonTextSecondary: string;
  onTap: () => void;
  onTapSecondary: () => void;
}

const idOf = (label: string) => addTestId(Localized.strings.automationTestId.buttonCallToAction(label));

/** Goes on with the changed cart, or back to the stores. */
export const TotalFooterAdjust = (props: TotalFooterAdjustProps) => (
  <Footer>
    <Button fullWidth label={props.buttonText} onPress={props.onTap} {...idOf(props.buttonText)} />
    <Button
      fullWidth
      styleType="secondary"
      label={props.buttonTextSecondary}
      onPress={props.onTapSecondary}
      {...idOf(props.buttonTextSecondary)}
    />
  </Footer>
);

const Footer = styled(View)(({ color, spacing }) => ({
  gap: spacing.small,
  padding: spacing.gutter,
  borderTopWidth: 1,
  borderTopColor: color.grayLight,
  backgroundColor: color.white,
}));
