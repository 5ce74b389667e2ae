import { useAnnouncement } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KitIcon } from '../../kit/KitIcon';
import { CardText } from './CardText';
import {
  type CardStyles,
  composeStyles,
  hostCustomizable,
  hostCustomizableDark,
  useDarkModeStatus,
} from './styles';
import { StaticLogo } from './ZoltMark';

interface Styled {
  styles: CardStyles;
}

interface ZoltAuthContainerProps {
  children?: ReactNode;
  style?: ViewStyle;
  darkStyle?: ViewStyle;
  /** Follows the phone's dark mode. */
  adaptiveDark?: boolean;
}

/** The card around a PIN and what belongs to it. */
export function ZoltAuthContainer({ children, style, darkStyle, adaptiveDark }: ZoltAuthContainerProps) {
  const isDark = useDarkModeStatus(adaptiveDark);
  const { container } = isDark
    ? composeStyles(hostCustomizableDark, { container: darkStyle })
    : composeStyles(hostCustomizable, { container: style });
  return (
    <View testID="zolt-auth-container" style={[layout.container, container]}>
      {children}
    </View>
  );
}

export const Header = ({ styles, title, text }: Styled & { title: string; text?: string }) => (
  <View>
    <View style={layout.head}>
      <CardText bold size={16} role="heading" aria-level={2} style={[layout.title, styles.themeAccentColor]}>
        {title}
      </CardText>
      <StaticLogo />
    </View>
    {text && <CardText style={styles.commonText}>{text}</CardText>}
  </View>
);

export const Separator = () => <View style={layout.separator} />;

interface FeedbackProps extends Styled {
  type: 'success' | 'error';
  title: string;
  text: string;
}

/** Says how something has ended. */
export function GenericFeedbackSkeleton({ styles, type, title, text }: FeedbackProps) {
  const announced = useAnnouncement(title);
  return (
    <View {...announced} style={layout.feedback}>
      <CardText
        bold
        size={14}
        style={[layout.centred, type === 'error' ? styles.errorText : styles.successText]}
      >
        {title}
      </CardText>
      <CardText style={[layout.centred, styles.commonText]}>{text}</CardText>
    </View>
  );
}

/** What is wrong with the code that was typed. Its place is kept free while there is nothing. */
export function CodeError({ styles, text }: Styled & { text?: string }) {
  const announced = useAnnouncement(text);
  return (
    <View {...announced} style={layout.error}>
      {text && (
        <>
          <KitIcon source="exclamation-circle" size={15} style={styles.errorIcon} />
          <CardText style={styles.errorText}>{text}</CardText>
        </>
      )}
    </View>
  );
}

interface CardLinkProps extends Styled {
  text: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const CardLink = ({ styles, text, disabled, style, onPress }: CardLinkProps) => (
  <Pressable role="button" disabled={disabled} hitSlop={8} style={[layout.link, style]} onPress={onPress}>
    <CardText style={[layout.underlined, disabled ? styles.disabledText : styles.link]}>{text}</CardText>
  </Pressable>
);

const layout = StyleSheet.create({
  container: {
    width: '100%',
    paddingHorizontal: 18,
    paddingVertical: 15,
    borderRadius: 10,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 26 },
  title: { flexShrink: 1 },
  separator: { height: 2, marginVertical: 12, backgroundColor: '#E5E5EA' },
  feedback: { alignItems: 'center', gap: 8, marginTop: 16 },
  centred: { textAlign: 'center' },
  error: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20 },
  link: { minHeight: 28, justifyContent: 'center', alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
});
