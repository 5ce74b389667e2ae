import { View } from 'react-native';
import { cardShadow } from '../theme/cardShadow';
import { styled } from '../theme/styled';
import { Button, type ButtonProps } from './Button';

interface ActionMenuItem
  extends Pick<
    ButtonProps,
    'label' | 'iconName' | 'onPress' | 'onPressIn' | 'onPressOut' | 'disabled' | 'loading'
  > {
  buttonTestId?: string;
}

interface ActionMenuProps {
  list: ActionMenuItem[][];
  withDivider?: boolean;
  testID?: string;
}

export function ActionMenu({ list, withDivider, testID }: ActionMenuProps) {
  return (
    <Menu testID={testID}>
      {list.map((group, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: groups have no identity but their place
        <View key={place}>
          {group.map(({ buttonTestId, ...item }) => (
            <Button
              key={item.label}
              {...item}
              size="small"
              icon="leading-icon"
              styleType="ghost"
              testID={buttonTestId}
            />
          ))}
          {withDivider && place < list.length - 1 && <Divider accessible role="separator" />}
        </View>
      ))}
    </Menu>
  );
}

const Menu = styled(View)(theme => ({
  alignSelf: 'flex-start',
  padding: theme.spacingInsetMicro,
  borderRadius: theme.borderRadiusRounded,
  backgroundColor: theme.colorBackgroundWhite,
  ...cardShadow(theme),
}));

const Divider = styled(View)(theme => ({
  height: theme.borderWidthHairline,
  marginVertical: theme.spacingStackNano,
  backgroundColor: theme.colorBackground300,
}));
