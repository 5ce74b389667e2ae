import { useIsAboveKeyboard } from '@zq-bc/design-system';
import { usePageGround } from '@zq-bc/ports';
import { ScrollView, View, type ViewProps, type ViewStyle } from 'react-native';
import { styled, useTheme } from '~/app/core/theme';

type Align = 'center' | 'flex-start' | 'flex-end';
type Spread = Align | 'space-between' | 'space-around';

/** Outermost box of a page; `bgColor` gives it the grey ground. */
export function Root({ bgColor, style, ...props }: ViewProps & { bgColor?: boolean }) {
  const { color } = useTheme();
  const ground = bgColor ? color.global.neutral.background : undefined;
  usePageGround(ground);
  return <View {...props} style={[{ flex: 1, backgroundColor: ground ?? color.white }, style]} />;
}

/** A page's scrolling body. Taps reach its controls while the keyboard is up, which covers none of them. */
export function Scroll(props: React.ComponentProps<typeof ScrollView>) {
  const isClear = useIsAboveKeyboard();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets={!isClear} {...props} />
  );
}

interface VBoxLook {
  noGutter?: boolean;
  /** Sets the column on white, apart from a grey page. */
  bgColor?: boolean;
  hAlign?: Align;
  vAlign?: Spread;
  /** Takes the free space. */
  expanded?: boolean;
  fGrow?: boolean;
  alignSelf?: ViewStyle['alignSelf'];
  minHeight?: ViewStyle['minHeight'];
  height?: ViewStyle['height'];
}

/** A column with side gutters. */
export const VBox = styled(View)<VBoxLook>((theme, props) => ({
  paddingHorizontal: props.noGutter ? 0 : theme.spacing.gutter,
  backgroundColor: props.bgColor ? theme.color.white : undefined,
  alignItems: props.hAlign,
  justifyContent: props.vAlign,
  alignSelf: props.alignSelf,
  flex: props.expanded ? 1 : undefined,
  flexGrow: props.fGrow ? 1 : undefined,
  minHeight: props.minHeight,
  height: props.height,
}));

interface HBoxLook {
  justifyContent?: Spread;
  alignItems?: ViewStyle['alignItems'];
  /** The same for a row that is read as a box: across and along the page. */
  hAlign?: Spread;
  vAlign?: Align;
  wrap?: boolean;
  flexDir?: ViewStyle['flexDirection'];
  height?: ViewStyle['height'];
}

const Row = styled(View)<HBoxLook>((_theme, props) => ({
  flexDirection: props.flexDir ?? 'row',
  justifyContent: props.justifyContent ?? props.hAlign,
  alignItems: props.alignItems ?? props.vAlign,
  flexWrap: props.wrap ? 'wrap' : undefined,
  height: props.height,
}));

interface ItemLook {
  /** As wide as its content; a cell without it takes the free width. */
  wrap?: boolean;
  /** Takes twice the share of the other cells. */
  double?: boolean;
  vAlign?: Spread;
  hAlign?: Spread;
  flexDir?: 'row' | 'column';
  width?: ViewStyle['width'];
}

const Item = styled(View)<ItemLook>((_theme, { wrap, double, vAlign, hAlign, flexDir = 'column', width }) => {
  const isRow = flexDir === 'row';
  return {
    flexDirection: flexDir,
    justifyContent: isRow ? hAlign : vAlign,
    alignItems: (isRow ? vAlign : hAlign) as ViewStyle['alignItems'],
    width,
    ...(wrap || width !== undefined ? { flexShrink: 1 } : { flex: double ? 2 : 1 }),
  };
});

const BadgeItem = styled(View)<{ wrap?: boolean }>((_theme, { wrap }) => ({
  flexDirection: 'row',
  justifyContent: 'flex-end',
  // A badge has a gap below it, which would lift it out of its row's middle.
  marginBottom: -5,
  ...(wrap ? {} : { flex: 1 }),
}));

const Separator = styled(View)<{ small?: boolean }>((theme, { small }) => ({
  width: small ? theme.spacing.small : theme.spacing.medium,
}));

/** A row of cells. */
export const HBox = Object.assign((props: ViewProps & HBoxLook) => <Row {...props} />, {
  Item,
  BadgeItem,
  Separator,
});
