import { type ReactNode, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { type IconName, KitIcon } from './KitIcon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';

export interface AccordionProps extends ViewProps {
  title: string;
  disabled?: boolean;
  iconName?: IconName;
  children?: ReactNode;
}

/** A title that opens and closes what stands beneath it. */
export function Accordion({ title, disabled = false, iconName, children, ...box }: AccordionProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  const [isOpen, setOpen] = useState(false);
  return (
    <View {...box} style={[{ width: '100%', backgroundColor: greys.white }, box.style]}>
      <View style={{ flexDirection: 'row', alignItems: 'center', padding: ValuePx(16) }}>
        {iconName && (
          <KitIcon
            source={iconName}
            size={19}
            color={disabled ? greys.grey4 : greys.grey8}
            style={{ marginRight: ValuePx(8) }}
          />
        )}
        <Header
          aria-expanded={isOpen}
          hitSlop={{ top: 10, bottom: 10 }}
          disabled={disabled}
          onPress={() => setOpen(!isOpen)}
        >
          <Text type="h4" colorName={disabled ? 'grey4' : 'grey8'} style={{ flexShrink: 1, maxWidth: '95%' }}>
            {title}
          </Text>
          <KitIcon
            source={isOpen ? 'chevron-up' : 'chevron-down'}
            size={19}
            color={disabled ? greys.grey4 : greys.grey5}
          />
        </Header>
      </View>
      {isOpen && <View style={{ padding: ValuePx(16), paddingTop: 0 }}>{children}</View>}
      <Divider />
    </View>
  );
}

const Header = styled(Touchable)({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});

const Divider = styled(View)(theme => ({
  height: ValuePx(2),
  marginLeft: ValuePx(16),
  backgroundColor: theme.colorsZolt.greys.grey2,
}));
