import { View } from 'react-native';
import { isStandAlone } from '../../core/settings';
import { ListWithIcon, type ListWithIconProps } from '../../kit/ListWithIcon';
import { useThemeContext, ValuePx } from '../../kit/theme';
import { Page } from '../../routes/Page';

interface HelpEntry {
  title: string;
  Drawing?: ListWithIconProps['iconLeftSvg'];
  onPress: () => void;
}

/** Rows that lead to pages of the help centre */
export function HelpList({ entries }: { entries: readonly HelpEntry[] }) {
  const { grey5 } = useThemeContext().theme.colorsZolt.greys;
  return (
    <Page title="Dúvidas frequentes">
      <View style={{ paddingBottom: isStandAlone() ? 0 : ValuePx(40) }}>
        {entries.map(({ title, Drawing, onPress }) => (
          <ListWithIcon
            key={title}
            title={title}
            titleStyle={Drawing ? undefined : { fontSize: ValuePx(14), lineHeight: ValuePx(20) }}
            isIconLeft={Boolean(Drawing)}
            iconLeftSvg={Drawing}
            isIconRight
            iconSourceRight={{ icon: 'chevron-right', size: 20, color: grey5 }}
            withSeparator
            onPress={onPress}
          />
        ))}
      </View>
    </Page>
  );
}
