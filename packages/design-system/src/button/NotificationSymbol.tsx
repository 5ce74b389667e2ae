import { Animated, View } from 'react-native';
import { AnimatedIcon } from '../icon/Icon';
import { blend } from '../shared/motion';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';
import { getQuantityIconColor, inStates } from './buttonColors';
import {
  getNotificationBGIconName,
  getNotificationIconName,
  type NotificationKind,
} from './notificationGlyphs';

export interface NotificationSymbolProps {
  kind: NotificationKind;
  quantity: number;
  withNumber: boolean;
  color: Animated.AnimatedInterpolation<string>;
  level: Animated.Value;
}

/** The sign of a kind of notice, with a badge while there are any: a dot, or their number up to "9+". */
export function NotificationSymbol({ kind, quantity, withNumber, color, level }: NotificationSymbolProps) {
  const theme = useTokens();
  const plain = getNotificationIconName(kind);
  if (quantity < 1) return <AnimatedIcon symbol={plain} size="medium" color={color} />;

  const many = withNumber && quantity > 9;
  const badgeColor = blend(
    level,
    inStates(getQuantityIconColor, theme, withNumber ? 'notification-with-quantity' : 'notification'),
  );
  return (
    <View>
      <AnimatedIcon symbol={getNotificationBGIconName(many)[kind] ?? plain} size="medium" color={color} />
      <Badge style={{ backgroundColor: badgeColor, width: many ? 16 : 10 }}>
        {withNumber && (
          <Quantity allowFontScaling={false} aria-hidden>
            {many ? '9+' : quantity}
          </Quantity>
        )}
      </Badge>
    </View>
  );
}

const Badge = styled(Animated.View)({
  position: 'absolute',
  top: 1,
  right: 1,
  height: 10,
  borderRadius: 5,
  alignItems: 'center',
  justifyContent: 'center',
});

const Quantity = styled(BasicText)(theme => ({
  color: theme.colorContentWhite,
  fontWeight: theme.fontWeightBold,
  fontSize: 8,
  lineHeight: 10,
}));
