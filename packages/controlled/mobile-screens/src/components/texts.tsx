import { Announced } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { type TextProps, View } from 'react-native';

export const Heading = (props: TextProps) => <BrandText isHeading size={18} {...props} />;

/** An explanation on a light panel. */
export function InfoText(props: TextProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground100');
  return (
    <View style={{ padding: 12, borderRadius: 8, backgroundColor }}>
      <BrandText size={14} {...props} />
    </View>
  );
}

export function ErrorText({ children }: { children?: string }) {
  if (!children) return null;
  return (
    <Announced>
      <BrandText size={14} color="colors.NegativePure">
        {children}
      </BrandText>
    </Announced>
  );
}
