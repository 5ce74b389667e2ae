import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Body2 } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface ActionRowProps {
  text: string;
  onPress: () => void;
  /** What the row does, where a chevron doesn't say it. */
  action?: string;
  testID?: string;
}

/** A row that leads on. */
export function ActionRow({ text, action, ...area }: ActionRowProps) {
  return (
    <Row {...area} accessibilityLabel={[action, text].filter(Boolean).join(': ')}>
      <Label>{text}</Label>
      {action ? (
        <Body2 type="link">{action}</Body2>
      ) : (
        <AssetImage value="icon.custom.chevronRightBlue" size="xxsmall" />
      )}
    </Row>
  );
}

const Row = styled(Touchable)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 56,
  gap: spacing.medium,
  borderBottomWidth: 1,
  borderBottomColor: color.grayLight,
}));

const Label = styled(Body2)({ flex: 1 });
