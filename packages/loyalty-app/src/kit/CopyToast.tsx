import { useAnnouncement } from '@zq-bc/design-system';
import { useShortMessage } from '@zq-bc/ports';
import { View } from 'react-native';
import { KitIcon } from './KitIcon';
import { Text } from './Text';
import { styled, useThemeContext } from './theme';

/** Says that something was copied, over whatever it stands in, for as long as its caller shows it. */
export function CopyToast() {
  const { status } = useThemeContext().theme.colorsZolt;
  const announced = useAnnouncement('Copiado');
  if (!useShortMessage(true)) return null;
  return (
    <Layer {...announced}>
      <Box>
        <KitIcon source="check-circle" size={50} color={status.success} />
        <Text colorName="grey5" style={{ marginTop: 14, fontSize: 18, lineHeight: 24 }}>
          Copiado
        </Text>
      </Box>
    </Layer>
  );
}

const Layer = styled(View)({
  position: 'absolute',
  top: '70%',
  left: 0,
  width: '100%',
  alignItems: 'center',
  pointerEvents: 'none',
});
const Box = styled(View)(theme => ({
  width: 184,
  height: 184,
  alignItems: 'center',
  paddingTop: 67,
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
  boxShadow: '0 2px 12px rgba(42, 42, 42, 0.24)',
}));
