import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';

interface TotalFooterAdjustProps {
  buttonText: string;
  buttonTextSecondary: string;
  onTap: () => void;
  onTapSecondary: () => void;
}

/** Goes on with the changed cart, or back to the stores. */
export const TotalFooterAdjust = (props: TotalFooterAdjustProps) => (
  <Footer>
    <Button fullWidth label={props.buttonText} onPress={props.onTap} />
    <Button
      fullWidth
      styleType="secondary"
      label={props.buttonTextSecondary}
      onPress={props.onTapSecondary}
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
