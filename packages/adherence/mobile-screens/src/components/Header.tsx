import { Button } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface HeaderProps {
  title: string;
  onBackPress?: () => void;
  onClosePress?: () => void;
  backPressTestID?: string;
  accessibilityLabelTitle?: string;
  testIDTitle?: string;
  /** Stands below the title. */
  children?: ReactNode;
}

/** The bar of a screen that has to know when the customer leaves by it. */
export function Header(props: HeaderProps) {
  const { title, onBackPress, backPressTestID = 'rot_btn_back', onClosePress, children } = props;
  const backgroundColor = useRefInject('Theme').get('colors.globalBrandHeader');
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <View style={styles.corner}>
        {onBackPress && (
          <Button
            styleType="icon-only"
            iconName="zqicon-chevron-left"
            accessibilityLabel="Voltar."
            testID={backPressTestID}
            onPress={onBackPress}
          />
        )}
      </View>
      <View style={styles.middle}>
        <BrandText
          isHeading
          style={styles.text}
          accessibilityLabel={props.accessibilityLabelTitle}
          testID={props.testIDTitle}
        >
          {title}
        </BrandText>
        {children}
      </View>
      <View style={styles.corner}>
        {onClosePress && (
          <Button
            styleType="icon-only"
            iconName="zqicon-dismiss"
            accessibilityLabel="fechar botão"
            testID="btn_fechar"
            onPress={onClosePress}
          />
        )}
      </View>
    </View>
  );
}

/** Of the screens that bear the programme's name. */
export const ProgrammeHeader = (props: Pick<HeaderProps, 'onBackPress'>) => (
  <Header title="+ Sorvexa" accessibilityLabelTitle="+ Sorvexa." testIDTitle="rot_header" {...props} />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    zIndex: 1,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.16)',
  },
  corner: { width: 48 },
  middle: { flex: 1, paddingVertical: 8 },
  text: { textAlign: 'center' },
});
