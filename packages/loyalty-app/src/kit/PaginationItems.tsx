/*
 * Shows a count, a progress bar and a button for the next page. It keeps no state: the caller
 * loads more in onPress, then passes the new counts and the disabled and loading flags.
 */
import { View } from 'react-native';
import { Button } from './Button';
import { Text } from './Text';
import { styled, ValuePx } from './theme';

export interface PaginationItemsProps {
  /**
   * Should not exceed totalItems, because the bar's share isn't capped.
   */
  viewedItems: number;
  /**
   * Zero short-circuits the share to 0%, which avoids dividing by zero.
   */
  totalItems: number;
  /** What is counted, after the total. */
  label?: string;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
}

/** The end of a list that comes in pages: how much of it is shown, and a button for more. */
export const PaginationItems = ({
  viewedItems,
  totalItems,
  label,
  disabled = false,
  loading = false,
  onPress,
}: PaginationItemsProps) => (
  <View style={{ width: '100%', alignItems: 'center' }}>
    <Line />
    <Text bold align="center" style={{ marginTop: 14 }}>
      {`${viewedItems} de ${totalItems} ${label || 'produtos'}`}
    </Text>
    <Track>
      <Fill style={{ width: `${totalItems && (viewedItems / totalItems) * 100}%` }} />
    </Track>
    <View style={{ width: ValuePx(160), alignItems: 'center' }}>
      <Button
        text="Carregar mais"
        testID="btn Carregar mais"
        removePadding
        buttonBackgroundColor="primaryLight"
        disabled={disabled}
        loading={loading}
        onPress={onPress}
      />
    </View>
  </View>
);

const Line = styled(View)(theme => ({
  width: '100%',
  height: 2,
  marginVertical: 10,
  backgroundColor: theme.colorsZolt.greys.grey1,
}));

/**
 * The filled part is a percentage of this fixed width: 12 of 48 items give 25%, so 62.5 of the 250
 * are coloured.
 */
const Track = styled(View)(theme => ({
  width: 250,
  height: 4,
  marginTop: 6,
  marginBottom: 24,
  borderRadius: 4,
  backgroundColor: theme.colorsZolt.greys.grey3,
}));

/**
 * Has no width of its own. It comes from the inline style, which is worked out anew on each
 * render.
 */
const Fill = styled(View)(theme => ({
  height: 4,
  borderRadius: 4,
  backgroundColor: theme.colorsZolt.brands.primary,
}));
