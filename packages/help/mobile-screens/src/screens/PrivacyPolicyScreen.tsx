/*
 * Explains in a few words what the policy covers and opens the document itself outside this
 * screen's own content, through `openAddress`.
 */
import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, openAddress, useRefInject } from '@zq-bc/ports';

/** Leads to the policy's PDF: not every phone's web view can show one. */
export function PrivacyPolicyScreen() {
  const controller = useRefInject('PrivacyPolicyController');
  const ids = useRefInject('AccessibilityTestIDController');
  // The link is asked for at each press, not when the screen is drawn, so merely visiting the
  // screen fetches nothing and no old link is kept.
  const open = async () => openAddress(await controller.getLink());

  return (
    <Frame hasTabBar>
      <BrandText>
        Na política de privacidade explicamos quais dados usamos, para quê, e como você pode ver, corrigir e
        apagar os seus.
      </BrandText>
      <Button
        {...ids.setProps({ testID: 'open-privacy-policy', accessibilityLabel: 'Abrir o documento' })}
        label="Abrir o documento"
        fullWidth
        onPress={() => void open()}
      />
    </Frame>
  );
}
