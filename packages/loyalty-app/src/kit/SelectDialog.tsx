import { Window } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { type ModalProps, ScrollView, View } from 'react-native';
import { IconButton } from './IconButton';
import { ScreenTitle } from './ScreenTitle';
import { styled } from './theme';

interface SelectDialogProps extends Omit<ModalProps, 'children'> {
  titleHeader?: string;
  hasHeader?: boolean;
  onClose?: () => void;
  children: ReactNode;
}

/** The window in which a select field shows its options. */
export const SelectDialog = ({
  titleHeader,
  hasHeader = false,
  onClose,
  children,
  ...modal
}: SelectDialogProps) => (
  <Window
    transparent
    statusBarTranslucent
    animationType="fade"
    aria-label={titleHeader || 'Opções'}
    onRequestClose={onClose}
    {...modal}
  >
    <Dim accessibilityViewIsModal>
      <Box>
        {hasHeader && (
          <Header>
            <View style={{ width: 24 }}>
              <IconButton
                small
                iconSource="chevron-left"
                buttonBackgroundColor="transparent"
                testID="btn Voltar"
                onPress={() => onClose?.()}
              />
            </View>
            <Title type="h4" align="center" colorName="secondary">
              {titleHeader}
            </Title>
          </Header>
        )}
        <Content
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingTop: 8, paddingBottom: 4, paddingLeft: 16 }}
        >
          {children}
        </Content>
      </Box>
    </Dim>
  </Window>
);

const Dim = styled(View)({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(0, 0, 0, 0.5)',
});

const Box = styled(View)(theme => ({
  width: 332,
  maxWidth: '92%',
  maxHeight: 361,
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
  boxShadow: `0px 2px 0px ${theme.colorsZolt.backgrounds.emphasisLight}`,
}));

const Header = styled(View)({ minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 });
const Title = styled(ScreenTitle)({ flex: 1, paddingRight: 32 });
const Content = styled(ScrollView)({ maxHeight: 319, flexGrow: 0 });
