import { Snackbar } from '@zq-bc/design-system';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface HomeOffer {
  blackFridayFlag: boolean;
  /** Shows a passing notice over the offers. */
  notify: (message: string) => void;
}

const HomeOfferContext = createContext<HomeOffer>({ blackFridayFlag: false, notify() {} });

export const useHomeOffer = () => use(HomeOfferContext);

const SHOWN = 4000;

/** What the offers share, around the screen's content. */
export function HomeOfferProvider({
  blackFridayFlag,
  children,
}: {
  blackFridayFlag: boolean;
  children: ReactNode;
}) {
  const [notice, setNotice] = useState<{ message: string }>();
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(setNotice, SHOWN, undefined);
    return () => clearTimeout(timer);
  }, [notice]);
  const notify = (message: string) => setNotice({ message });
  return (
    <HomeOfferContext value={{ blackFridayFlag, notify }}>
      {children}
      {notice && (
        <View style={styles.notice}>
          <Snackbar type="negative" message={notice.message} />
        </View>
      )}
    </HomeOfferContext>
  );
}

const styles = StyleSheet.create({
  notice: { position: 'absolute', left: 16, right: 16, bottom: 16, zIndex: 60 },
});
