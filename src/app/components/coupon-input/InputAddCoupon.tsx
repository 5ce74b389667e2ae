import { fieldNamed } from '@zq-bc/design-system';
import { ActivityIndicator, TextInput, View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText, useTheme } from '~/app/core/theme';
import { Touchable } from '../touchable';
import { styledText } from '../typography';

interface InputAddCouponProps {
  value: string;
  onChangeText: (text: string) => void;
  onTap: () => void;
  loading?: boolean;
  testID?: string;
}

/** The row in which a customer adds a coupon by its code. */
export function InputAddCoupon({ value, onChangeText, onTap, loading = false, testID }: InputAddCouponProps) {
  const { color } = useTheme();
  const { typeTheCoupon, add } = Localized.strings.coupon;
  return (
    <InputCouponContainer isLarge={useLargeText()} testID={testID}>
      <InputCoupon
        value={value}
        onChangeText={onChangeText}
        placeholder={typeTheCoupon}
        placeholderTextColor={color.gray}
        {...fieldNamed(typeTheCoupon, { value, placeholder: typeTheCoupon })}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <Content>
        {loading ? (
          <ActivityIndicator
            size="large"
            color={color.coupon}
            accessibilityLabel={Localized.strings.general.loading}
          />
        ) : (
          <ButtonAdd testID={testID && `${testID}_button_add`} onPress={onTap}>
            <ButtonText>{add}</ButtonText>
          </ButtonAdd>
        )}
      </Content>
    </InputCouponContainer>
  );
}

const InputCouponContainer = styled(View)<{ isLarge: boolean }>((_theme, { isLarge }) => ({
  minHeight: 69,
  flexDirection: isLarge ? 'column' : 'row',
  alignItems: isLarge ? 'stretch' : 'center',
  justifyContent: 'space-between',
}));

const InputCoupon = styled(TextInput)(({ color, fontFamily, redesignTheme }) => ({
  flexGrow: 1,
  flexShrink: 1,
  minWidth: 0,
  minHeight: 54,
  marginRight: 4,
  paddingVertical: 4,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderColor: redesignTheme.color.content.shade500,
  borderRadius: 8,
  fontFamily: fontFamily.OpenSans.regular,
  fontSize: 16,
  color: color.grayXDark,
}));

const Content = styled(View)({ minWidth: 100, justifyContent: 'center' });

const ButtonAdd = styled(Touchable)({ minHeight: 44, padding: 4, justifyContent: 'center' });

const ButtonText = styledText('medium', 'bold', ({ color }) => ({
  textAlign: 'center',
  color: color.coupon,
}));
