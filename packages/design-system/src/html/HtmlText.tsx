import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle, View } from 'react-native';
import { type HtmlBlock, type HtmlRun, readHtml } from './readHtml';

export interface HtmlTextProps extends Omit<TextProps, 'children'> {
  html: string;
  /** What sets bold words apart, where a font has a face of its own for them. */
  boldStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  /** Opens the phone's browser, mail or telephone, as `openAddress` of the ports does. */
  onLinkPress: (address: string) => void;
}

/** A text with markup: paragraphs, headings, lists, bold words and links. What else it holds reads as plain text. */
export function HtmlText({
  html,
  style,
  boldStyle = styles.bold,
  linkStyle = styles.link,
  onLinkPress,
  testID,
  ...text
}: HtmlTextProps) {
  const blocks = readHtml(html);
  const { fontSize = 14, lineHeight = fontSize * 1.5 } = StyleSheet.flatten(style) ?? {};

  const drawRun = ({ text: words, href, isBold, isItalic, isUnderlined, color }: HtmlRun, index: number) => {
    const look = [
      isBold && boldStyle,
      isItalic && styles.italic,
      isUnderlined && styles.underlined,
      href !== undefined && linkStyle,
      color !== undefined && { color },
    ];
    if (!look.some(Boolean)) return words;
    const link = href !== undefined && { role: 'link' as const, onPress: () => onLinkPress(href) };
    return (
      <Text key={index} style={look} {...link}>
        {words}
      </Text>
    );
  };
  const drawBlock = ({ runs, heading, align }: HtmlBlock, place: TextProps) => {
    const scale = [1, 1.5, 1.25][heading ?? 0] ?? 1;
    return (
      <Text
        {...text}
        testID={place.testID}
        {...(heading && { role: 'heading', 'aria-level': heading })}
        style={[
          style,
          heading !== undefined && { fontSize: fontSize * scale, lineHeight: lineHeight * scale },
          align && { textAlign: align },
          place.style,
        ]}
      >
        {runs.map(drawRun)}
      </Text>
    );
  };

  const [first] = blocks;
  if (!first) return null;
  if (blocks.length === 1 && !first.marker) return drawBlock(first, { testID });
  return (
    <View testID={testID}>
      {blocks.map((block, index) => {
        const { marker, depth } = block;
        const isClose = Boolean(marker && blocks[index - 1]?.marker);
        const marginTop = index === 0 ? 0 : lineHeight / (isClose ? 4 : 2);
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text keep their order
            key={index}
            style={{ flexDirection: 'row', marginTop, marginLeft: Math.max(0, depth - 1) * fontSize }}
          >
            {depth > 0 && (
              <Text {...text} style={[style, { width: fontSize * 1.5, textAlign: 'left' }]}>
                {marker}
              </Text>
            )}
            {drawBlock(block, { style: styles.block })}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  link: { textDecorationLine: 'underline' },
  block: { flex: 1 },
});
