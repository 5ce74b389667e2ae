import { TitleBar, useRefInject } from '@zq-bc/ports';

interface HeaderBackProps {
  title: string;
  testID: string;
  accessibilityLabel?: string;
}

/** The bar of a screen with a way back. */
export function HeaderBack({ title, testID, accessibilityLabel }: HeaderBackProps) {
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  return (
    <TitleBar
      title={title}
      titleLabel={accessibilityLabel}
      titleTestID={testID}
      back={{ testID: 'btn_Voltar', accessibilityLabel: 'Clique para voltar', onPress: closePage }}
    />
  );
}
