import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable, type TouchableProps } from '~/app/components/touchable';
import { H4 } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface AccordionInnerItemProps
  extends Pick<TouchableProps, 'accessible' | 'accessibilityLabel' | 'testID'> {
  title: string;
  /** Whether the value is chosen; a row that leads elsewhere has none. */
  checked?: boolean;
  onItemTap: () => void;
  /** A chip instead of a row. */
  newDesign?: boolean;
}

/** One of the values of a section, to choose or to take back. */
export function AccordionInnerItem({
  title,
  checked,
  onItemTap,
  newDesign,
  ...pressable
}: AccordionInnerItemProps) {
  const role = checked === undefined ? 'button' : 'checkbox';
  const area = { ...pressable, role, 'aria-checked': checked, onPress: onItemTap } as const;
  if (newDesign) {
    return (
      <Chip checked={Boolean(checked)} {...area}>
        <ChipText checked={Boolean(checked)}>{title}</ChipText>
      </Chip>
    );
  }
  return (
    <Row {...area}>
      <Line />
      <Content>
        <H4 style={{ flex: 1 }}>{title}</H4>
        {checked && <AssetImage value="icon.atomic.check" size="xsmall" type="grayDark" />}
      </Content>
    </Row>
  );
}

const Row = styled(Touchable)({});
const Line = styled(View)(theme => ({
  height: 1,
  marginLeft: theme.spacing.gutter,
  backgroundColor: theme.color.grayLight,
}));
const Content = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 48,
  paddingVertical: theme.spacing.regular,
  paddingHorizontal: theme.spacing.gutter,
}));

const Chip = styled(Touchable)<{ checked: boolean }>(({ color, redesignTheme }, { checked }) => ({
  flexGrow: 1,
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
  marginRight: 8,
  marginBottom: 8,
  paddingVertical: 10,
  paddingHorizontal: 16,
  borderRadius: 4,
  borderWidth: checked ? 1 : 0,
  borderColor: color.primary,
  backgroundColor: checked ? color.brand.lightest : redesignTheme.color.background.shade100,
}));
const ChipText = styled(Text)<{ checked: boolean }>(({ color, fontFamily, redesignTheme }, { checked }) => ({
  textAlign: 'center',
  fontFamily: fontFamily.primary.regular,
  fontSize: 14,
  lineHeight: 20,
  color: checked ? color.primary : redesignTheme.color.content.shade900,
}));
