import type { ReactNode } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Shine } from './Shine';

interface BlockProps {
  width?: ViewStyle['width'];
  height?: ViewStyle['height'];
  minWidth?: ViewStyle['minWidth'];
  maxWidth?: ViewStyle['maxWidth'];
  dark?: boolean;
  style?: ViewProps['style'];
}

const Block = styled(Shine)<BlockProps>(({ color }, { width, height, minWidth, maxWidth, dark }) => ({
  width,
  height,
  minWidth,
  maxWidth,
  borderRadius: 4,
  backgroundColor: dark ? color.disabled : color.grayLight,
}));

/** One line of text; as wide as `minWidth` and `maxWidth` let it be. */
const TextBlock = ({ height = 14, width = '100%', ...props }: BlockProps) => (
  <Block height={height} width={width} {...props} />
);
const BoxBlock = ({ width = '100%', height = 80, ...props }: BlockProps) => (
  <Block width={width} height={height} {...props} />
);
const Circle = ({ width = 40, ...props }: Omit<BlockProps, 'width'> & { width?: number }) => (
  <Block {...props} width={width} height={width} style={[{ borderRadius: width / 2 }, props.style]} />
);
const Icon = ({ width = 24, ...props }: BlockProps) => <Block {...props} width={width} height={width} />;
const Separator = styled(View)({ width: 8, height: 8 });

/** The outline of a form while it loads. */
function FormBlocks({ itemCount = 3, showSubmit }: { itemCount?: number; showSubmit?: boolean }) {
  return (
    <View style={{ gap: 24 }}>
      {Array.from({ length: itemCount }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks are all alike
        <Block key={index} width="100%" height={48} />
      ))}
      {showSubmit && <Block dark width="100%" height={48} />}
    </View>
  );
}

/** Grey shapes in the place of what is still loading. */
export const Shimmer = Object.assign(
  ({ children, ...props }: ViewProps & { children?: ReactNode }) => (
    <View role="progressbar" accessibilityLabel={Localized.strings.general.loading} {...props}>
      {children}
    </View>
  ),
  { Text: TextBlock, Box: BoxBlock, Circle, Icon, Separator, Form: FormBlocks },
);
