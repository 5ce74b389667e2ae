import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body, H3 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** What makes a password hard to guess. */
export function NewPasswordHints() {
  const { title, firstHint, secondHint, thirdHint, fourthHint } =
    Localized.strings.forgotPassword.newPasswordPage.hints;
  const hints = [
    ['icon.custom.firstPasswordHintIcon', firstHint],
    ['icon.custom.secondPasswordHintIcon', secondHint],
    ['icon.custom.thirdPasswordHintIcon', thirdHint],
    ['icon.custom.fourthPasswordHintIcon', fourthHint],
  ] as const;
  return (
    <>
      <H3>{title}</H3>
      {hints.map(([icon, text]) => (
        <Hint key={icon}>
          <AssetImage value={icon} size="xsmall" />
          <Text>{text}</Text>
        </Hint>
      ))}
    </>
  );
}

const Hint = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.medium,
  marginTop: spacing.small,
  padding: spacing.medium,
  borderRadius: 4,
  backgroundColor: color.grayXLight,
}));
const Text = styled(Body)({ flex: 1 });
