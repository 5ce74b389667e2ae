import { View } from 'react-native';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';
import { getColors, getTagColors, type TagColor, type TagColors } from './tagColors';

type ColorScheme =
  | { colorType: 'brand' | 'subscription' | 'black-friday'; color?: undefined }
  | { colorType: 'tag'; color: TagColor };

export type TagProps = ColorScheme & {
  label?: string;
  /** Shown by a tag without a variant. */
  value?: string;
  variant?: 'primary' | 'secondary';
  fullWidth?: boolean;
  squareBottomBorders?: boolean;
  labelAccessibilityLabel?: string;
  labelTestID?: string;
  valueAccessibilityLabel?: string;
  valueTestID?: string;
};

export function Tag(props: TagProps) {
  const { label, value, variant, fullWidth = false, squareBottomBorders = false } = props;
  const theme = useTokens();
  const look = variant ?? 'pair';
  const colors: TagColors =
    props.colorType === 'tag'
      ? getTagColors(theme, props.color)[look]
      : getColors(theme)[look][props.colorType];
  const bottom = squareBottomBorders ? 0 : theme.spacingInlineNano;
  const top = theme.spacingInlineNano;

  return (
    <Row style={{ width: fullWidth ? '100%' : undefined }}>
      <Box
        style={{
          flexGrow: fullWidth ? 1 : 0,
          backgroundColor: colors.labelBGColor,
          borderTopLeftRadius: top,
          borderBottomLeftRadius: bottom,
          borderTopRightRadius: variant ? top : 0,
          borderBottomRightRadius: variant ? bottom : 0,
        }}
      >
        <TagText
          style={{ color: colors.labelColor }}
          accessibilityLabel={props.labelAccessibilityLabel}
          testID={props.labelTestID}
        >
          {label}
        </TagText>
      </Box>
      {!variant && (
        <Box
          style={{
            backgroundColor: colors.valueBGColor,
            borderTopRightRadius: top,
            borderBottomRightRadius: bottom,
          }}
        >
          <TagText
            style={{ color: colors.valueColor }}
            accessibilityLabel={props.valueAccessibilityLabel}
            testID={props.valueTestID}
          >
            {value}
          </TagText>
        </Box>
      )}
    </Row>
  );
}

const Row = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignSelf: 'flex-start',
  maxWidth: '100%',
});

const Box = styled(View)(theme => ({
  flexShrink: 1,
  justifyContent: 'center',
  paddingHorizontal: theme.spacingInlineMicro,
  paddingVertical: theme.spacingStackNano,
}));

const TagText = styled(BasicText)(theme => ({
  fontSize: theme.fontSizeNano,
  fontWeight: theme.fontWeightBold,
  textAlign: 'center',
}));
