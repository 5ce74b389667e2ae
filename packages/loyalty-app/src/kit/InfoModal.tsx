import { Window } from '@zq-bc/design-system';
import { Image, ScrollView, View } from 'react-native';
import { KitIcon } from './KitIcon';
import { ScreenTitle } from './ScreenTitle';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';

export interface InfoModalProps {
  visible?: boolean;
  /** Called by the close button alone. */
  onClose?: () => void;
  title?: string;
  data?: { imageUrl: string; text: string }[];
}

const defaultTitle = 'Veja como você pode realizar a combinação de zolt + dinheiro!';

/** A sheet that explains something point by point. */
export function InfoModal({ visible = false, onClose, title, data = [] }: InfoModalProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  const heading = title || defaultTitle;
  return (
    <Window transparent statusBarTranslucent animationType="fade" visible={visible} aria-label={heading}>
      <Backdrop accessibilityViewIsModal>
        <Sheet>
          <ScreenTitle
            type="h3"
            bold
            align="center"
            colorName="secondaryDark"
            style={{ width: '75%', marginTop: ValuePx(20), marginBottom: ValuePx(12) }}
          >
            {heading}
          </ScreenTitle>
          <ScrollView
            tabIndex={0}
            showsVerticalScrollIndicator={false}
            style={{ width: '100%', flexGrow: 0 }}
          >
            {data.map(({ imageUrl, text }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows keep their order
              <Row key={index}>
                <Image source={{ uri: imageUrl }} resizeMode="contain" style={round(32)} />
                <Text
                  type="headline"
                  numberOfLines={2}
                  style={{ flex: 1, marginLeft: ValuePx(12), paddingRight: ValuePx(23) }}
                >
                  {text}
                </Text>
              </Row>
            ))}
          </ScrollView>
          <Touchable
            accessibilityLabel="Fechar"
            hitSlop={8}
            onPress={() => onClose?.()}
            style={[
              round(28),
              {
                position: 'absolute',
                top: ValuePx(20),
                right: ValuePx(16),
                alignItems: 'center',
                justifyContent: 'center',
                backgroundColor: brands.primary,
              },
            ]}
          >
            <KitIcon source="times" size={20} color={brands.secondaryDark} />
          </Touchable>
        </Sheet>
      </Backdrop>
    </Window>
  );
}

const round = (size: number) => ({
  width: ValuePx(size),
  height: ValuePx(size),
  borderRadius: ValuePx(size),
});

const Backdrop = styled(View)({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'flex-end',
  backgroundColor: 'rgba(0, 0, 0, 0.5)',
});
const Sheet = styled(View)(theme => ({
  width: '100%',
  maxHeight: ValuePx(550),
  flexShrink: 1,
  alignItems: 'center',
  paddingHorizontal: ValuePx(16),
  paddingBottom: ValuePx(20),
  borderRadius: ValuePx(16),
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
const Row = styled(View)(theme => ({
  minHeight: ValuePx(70),
  flexDirection: 'row',
  alignItems: 'center',
  marginTop: ValuePx(12),
  paddingHorizontal: ValuePx(16),
  borderRadius: ValuePx(12),
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
