import { zoltArtwork } from '@zq-bc/design-system';
import { View } from 'react-native';
import { IconButton } from '../../kit/IconButton';
import { picture } from '../../kit/picture';
import { styled, useThemeContext, ValuePx } from '../../kit/theme';
import { ZoltThemeDefault } from '../../kit/ZoltThemeDefault';

const { white } = ZoltThemeDefault.colorsZolt.greys;
const Logo = picture({
  box: zoltArtwork.box,
  shapes: zoltArtwork.shapes.map(shape => ({ ...shape, fill: white })),
});

/** Whose sign-in it is, and the way back */
export function LoginHeader({ onBack }: { onBack: () => void }) {
  const { lightDefault } = useThemeContext().theme.colorsZolt.backgrounds;
  return (
    <Bar>
      <Middle>
        <Logo width={ValuePx(120)} height={ValuePx(60)} />
      </Middle>
      <View style={{ width: ValuePx(24) }}>
        <IconButton
          small
          iconSource="chevron-left"
          buttonBackgroundColor="transparent"
          iconStyle={{ color: lightDefault }}
          onPress={onBack}
        />
      </View>
    </Bar>
  );
}

const Bar = styled(View)(theme => ({
  width: '100%',
  minHeight: ValuePx(84),
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: ValuePx(16),
  backgroundColor: theme.colorsZolt.brands.secondary,
}));
const Middle = styled(View)({
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
});
