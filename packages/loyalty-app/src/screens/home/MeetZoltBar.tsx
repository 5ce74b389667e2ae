import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { navigate } from '../../core/navigation';
import { tourStorage } from '../../core/tourStorage';
import { MessageBar } from '../../kit/MessageBar';
import { useThemeContext } from '../../kit/theme';

/** Shows somebody new around. */
export function MeetZoltBar() {
  const { greys } = useThemeContext().theme.colorsZolt;
  const [isNew, setIsNew] = useState(false);

  useFocusEffect(
    useCallback(() => {
      tourStorage()
        .getItem()
        .then(
          stored => setIsNew(stored === undefined),
          () => {},
        );
    }, []),
  );

  if (!isNew) return null;
  return (
    <MessageBar
      status="neutral"
      icon="compass"
      iconColor={greys.grey5}
      text="Conheça as novidades do app Zolt"
      showIconNavigation
      onPress={() => navigate('MeetZolt')}
    />
  );
}
