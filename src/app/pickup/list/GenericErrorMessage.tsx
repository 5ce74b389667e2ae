import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { BodyBold, H2 } from '~/app/components/typography';
import { styled, useTheme } from '~/app/core/theme';

interface GenericErrorMessageProps {
  title: string;
  descriptionAction: string;
  onPress: () => void;
}

/** Tells that the stores couldn't be had, with a way to try again. */
export function GenericErrorMessage({ title, descriptionAction, onPress }: GenericErrorMessageProps) {
  const { bgButton } = useTheme().color.buyAndPickUp;
  return (
    <Column>
      <AssetImage value="image.genericErrorIllustration" size="xlarge" />
      <H2 center>{title}</H2>
      <Action onPress={onPress}>
        <BodyBold style={{ color: bgButton }}>{descriptionAction}</BodyBold>
      </Action>
    </Column>
  );
}

const Column = styled(View)({ flexGrow: 1, alignItems: 'center', padding: 24, gap: 16 });
const Action = styled(Touchable)({ minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 });
