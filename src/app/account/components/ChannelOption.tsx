import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { type AppTheme, styled, ThemeFlavor } from '~/app/core/theme';

interface ChannelOptionProps {
  label: string;
  icon: string;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
  /** Where the code goes. */
  contact?: string;
  testID?: string;
}

const accent = ({ theme, color: { passwordRecovery } }: AppTheme) =>
  theme === ThemeFlavor.CALMITOV ? passwordRecovery.red : passwordRecovery.green;

/** One way to receive a code. */
export function ChannelOption({ label, icon, isSelected, disabled, contact, ...area }: ChannelOptionProps) {
  return (
    <Box
      {...area}
      isSelected={isSelected}
      disabled={disabled}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, disabled }}
      aria-checked={isSelected}
      accessibilityLabel={[label, contact].filter(Boolean).join(', ')}
    >
      <Row isFaint={disabled}>
        <Ring isSelected={isSelected}>{isSelected && <Dot />}</Ring>
        <Label>{label}</Label>
        <AssetImage value={icon} size="xsmall" />
      </Row>
      {contact && <Contact>{contact}</Contact>}
    </Box>
  );
}

const Box = styled(Touchable)<{ isSelected: boolean }>((theme, { isSelected }) => ({
  minHeight: 56,
  justifyContent: 'center',
  gap: theme.spacing.small,
  marginTop: theme.spacing.medium,
  padding: theme.spacing.medium,
  borderWidth: 1,
  borderRadius: 4,
  borderColor: isSelected ? accent(theme) : theme.color.passwordRecovery.lightGray,
}));
const Row = styled(View)<{ isFaint: boolean }>(({ spacing, opacity }, { isFaint }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.regular,
  opacity: isFaint ? opacity.disabled : 1,
}));
const Ring = styled(View)<{ isSelected: boolean }>((theme, { isSelected }) => ({
  width: 20,
  height: 20,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 2,
  borderRadius: 10,
  borderColor: isSelected ? accent(theme) : theme.color.passwordRecovery.gray,
}));
const Dot = styled(View)(theme => ({
  width: 10,
  height: 10,
  borderRadius: 5,
  backgroundColor: accent(theme),
}));
const Label = styled(BodyBold)({ flex: 1 });
const Contact = styled(Body)({ marginLeft: 32 });
