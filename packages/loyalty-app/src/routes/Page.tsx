import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '../core/navigation';
import { Header } from '../kit/Header';
import { styled } from '../kit/theme';

interface PageProps {
  title: string;
  /** How many lines a long title may take */
  titleLines?: number;
  /** A cross in place of the arrow, for a step that the member can leave. */
  closes?: boolean;
  onLeave?: () => void;
  /** The title bar's */
  testID?: string;
  /** Stays in sight beneath what scrolls. */
  foot?: ReactNode;
  children: ReactNode;
}

/** A screen with a title, the way back, and a body that scrolls. */
export function Page({
  title,
  titleLines,
  closes = false,
  onLeave = goBack,
  testID,
  foot,
  children,
}: PageProps) {
  const way = closes
    ? ({ iconRight: { iconSource: 'times', onPress: onLeave } } as const)
    : ({ iconLeft: { iconSource: 'chevron-left', onPress: onLeave } } as const);
  const { bottom } = useSafeAreaInsets();
  return (
    <Column>
      <Header testID={testID} titleCenter={title} numberOfTitleLines={titleLines} {...way} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        {children}
      </ScrollView>
      {foot && <Foot style={{ paddingBottom: 16 + bottom }}>{foot}</Foot>}
    </Column>
  );
}

const Column = styled(View)(theme => ({
  flex: 1,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));

const Foot = styled(View)(theme => ({
  gap: 12,
  padding: 16,
  borderTopWidth: 1,
  borderColor: theme.colorsZolt.greys.grey2,
}));
