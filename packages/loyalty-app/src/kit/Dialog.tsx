import { Window } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { type ModalProps, ScrollView, View } from 'react-native';
import { Button } from './Button';
import { IconButton } from './IconButton';
import { Illustrations } from './Illustrations';
import type { IconSource } from './KitIcon';
import { ScreenTitle } from './ScreenTitle';
import { Text, type TextProps } from './Text';
import { styled, useThemeContext, ValuePx } from './theme';

export interface DialogProps extends ModalProps {
  hasHeader?: boolean;
  titleHeader?: string;
  /** Called by the header's close button. */
  onClose?: () => void;
  status?: string;
  /** Stands under the picture of a success or an error, and only there. */
  title?: string;
  label?: string;
  children?: ReactNode;
  hasPrimaryButton?: boolean;
  textPrimaryButton?: string;
  onPressPrimaryButton?: () => void;
  loadingPrimaryButton?: boolean;
  testIdPrimaryButton?: string;
  hasSecondaryButton?: boolean;
  textSecondaryButton?: string;
  onPressSecondaryButton?: () => void;
  isDeleteDialog?: boolean;
  textDeleteButton?: string;
  onPressDeleteButton?: () => void;
  loadingDeleteButton?: boolean;
  iconDelete?: IconSource;
}

const pictures: Partial<Record<string, ReactNode>> = {
  success: <Illustrations.Done width={113.1} height={93.44} style={{ marginTop: 25 }} />,
  error: <Illustrations.ErrorClose width={48} height={48} style={{ marginTop: 49, marginBottom: 21.49 }} />,
};

/** A question or a message in the middle of the screen. It shows for as long as its caller says. */
export function Dialog({
  visible = false,
  hasHeader = false,
  titleHeader,
  onClose,
  status = '',
  title,
  label,
  children,
  hasPrimaryButton = false,
  textPrimaryButton,
  onPressPrimaryButton,
  loadingPrimaryButton,
  testIdPrimaryButton,
  hasSecondaryButton = false,
  textSecondaryButton,
  onPressSecondaryButton,
  isDeleteDialog = false,
  textDeleteButton,
  onPressDeleteButton,
  loadingDeleteButton,
  iconDelete,
  ...window
}: DialogProps) {
  const { brands, backgrounds, status: statuses } = useThemeContext().theme.colorsZolt;
  const picture = Object.hasOwn(pictures, status) && pictures[status];
  const textStyle = { color: brands.secondary };

  return (
    <Window
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={visible}
      aria-label={titleHeader || title || label}
      {...window}
    >
      <Backdrop accessibilityViewIsModal>
        <Box>
          {hasHeader && (
            <Head>
              <Title style={{ flex: 1, marginLeft: 32, marginRight: 8 }}>{titleHeader}</Title>
              <View style={{ width: ValuePx(24), marginRight: ValuePx(16) }}>
                <IconButton small iconSource="times" testID="btn Fechar" onPress={() => onClose?.()} />
              </View>
            </Head>
          )}
          <ScrollView tabIndex={0} style={{ alignSelf: 'stretch', flexGrow: 0 }}>
            {picture && (
              <View style={{ alignItems: 'center' }}>
                {picture}
                {Boolean(title) && <Title style={{ marginTop: 17.56 }}>{title}</Title>}
              </View>
            )}
            {Boolean(label) && (
              <Text
                style={{
                  marginHorizontal: ValuePx(16),
                  marginTop: picture ? 16 : 36,
                  textAlign: picture ? 'center' : isDeleteDialog ? 'left' : 'justify',
                }}
              >
                {label}
              </Text>
            )}
            {children && <View style={{ paddingHorizontal: ValuePx(16) }}>{children}</View>}
          </ScrollView>
          <Buttons>
            {hasPrimaryButton && (
              <Button
                text={textPrimaryButton}
                loading={loadingPrimaryButton}
                testID={testIdPrimaryButton}
                textStyle={textStyle}
                style={{ marginBottom: hasSecondaryButton ? 16 : 24 }}
                onPress={() => onPressPrimaryButton?.()}
              />
            )}
            {hasSecondaryButton && (
              <Button
                text={textSecondaryButton}
                buttonBackgroundColor="primaryLight"
                textStyle={textStyle}
                style={{ marginBottom: 24 }}
                onPress={() => onPressSecondaryButton?.()}
              />
            )}
            {isDeleteDialog && (
              <Button
                text={textDeleteButton}
                loading={loadingDeleteButton}
                iconLeft={Boolean(iconDelete)}
                iconSource={iconDelete}
                iconColor={backgrounds.lightDefault}
                textStyle={{ color: backgrounds.lightDefault }}
                style={{ marginBottom: 24, backgroundColor: statuses.error }}
                onPress={() => onPressDeleteButton?.()}
              />
            )}
          </Buttons>
        </Box>
      </Backdrop>
    </Window>
  );
}

const Backdrop = styled(View)({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: 24,
  backgroundColor: 'rgba(0, 0, 0, 0.5)',
});

const Box = styled(View)(theme => ({
  width: ValuePx(332),
  maxWidth: '94%',
  maxHeight: '100%',
  alignItems: 'center',
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
  boxShadow: `0 2px 0 ${theme.colorsZolt.backgrounds.emphasisLight}`,
}));

const Head = styled(View)({
  width: '100%',
  minHeight: ValuePx(44),
  flexDirection: 'row',
  alignItems: 'center',
});

const Buttons = styled(View)({
  alignSelf: 'stretch',
  paddingTop: ValuePx(16),
  paddingHorizontal: ValuePx(16),
});

const TitleText = styled(ScreenTitle)(theme => ({ color: theme.colorsZolt.brands.secondary }));
const Title = (props: TextProps) => <TitleText type="h4" align="center" {...props} />;
