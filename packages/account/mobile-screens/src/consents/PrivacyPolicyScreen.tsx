import { Button } from '@zq-bc/design-system';
import { BrandText, messageFor, useRefInject } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { AccountFrame, type Notice } from '../components/AccountFrame';

/** Leads to the policy's PDF: not every phone's web view can show one. */
export function PrivacyPolicyScreen() {
  const policy = useRefInject('LgpdPdfRepository');
  const analytics = useRefInject('AnalyticsAccountController');
  const [notice, setNotice] = useState<Notice>();
  useEffect(() => {
    void analytics.getEvent('Lgpd', 'ViewLgpdPdf')();
  }, [analytics]);

  const open = () => {
    setNotice(undefined);
    policy
      .getPdf()
      .then(url => Linking.openURL(url))
      .catch(error => setNotice({ message: messageFor(error) }));
  };
  return (
    <AccountFrame title="Política de privacidade" notice={notice}>
      <BrandText>
        Nela explicamos quais dados usamos, para quê, e como você pode ver, corrigir e apagar os seus.
      </BrandText>
      <Button fullWidth label="Abrir o documento" onPress={open} />
    </AccountFrame>
  );
}
