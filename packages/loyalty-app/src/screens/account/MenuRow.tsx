import { navigate } from '../../core/navigation';
import { ListWithIcon } from '../../kit/ListWithIcon';
import { useAnalytics } from '../../providers/AnalyticsProvider';

interface MenuRowProps {
  title: string;
  testID?: string;
  /** What the press is called in reports */
  label: string;
  /** The screen that it opens */
  opens?: string;
  params?: object;
  onPress?: () => void;
}

/** An entry of the account menu. */
export function MenuRow({
  title,
  testID = `MyAccount ${title}`,
  label,
  opens,
  params,
  onPress,
}: MenuRowProps) {
  const { trackLogEvent } = useAnalytics();
  return (
    <ListWithIcon
      title={title}
      testID={testID}
      withSeparator
      isIconRight
      iconSourceRight={{ icon: 'chevron-right', size: 20 }}
      onPress={() => {
        void trackLogEvent('minha-conta', 'clique:link', label);
        onPress?.();
        if (opens) navigate(opens, params);
      }}
    />
  );
}
