import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, messageFor, openOutside, useNotice, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';

/** Leads to the policy's PDF: not every phone's web view can show one. */
export function PrivacyPolicyScreen() {
  const policy = useRefInject('LgpdPdfRepository');
  const analytics = useRefInject('AnalyticsAccountController');
  const [notice, setNotice] = useNotice();
  useEffect(() => {
    void analytics.getEvent('Lgpd', 'ViewLgpdPdf')();
  }, [analytics]);

  const open = () => {
    setNotice(undefined);
    policy
      .getPdf()
      .then(openOutside)
      .catch(error => setNotice({ message: messageFor(error) }));
  };
  return (
    <Frame title="Política de privacidade" notice={notice}>
      <BrandText>
        Nela explicamos quais dados usamos, para quê, e como você pode ver, corrigir e apagar os seus.
      </BrandText>
      <Button fullWidth label="Abrir o documento" onPress={open} />
    </Frame>
  );
}
