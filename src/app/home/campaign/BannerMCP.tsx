import { useEffect, useState } from 'react';
import { later } from '~/app/components/later';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { UserProvider } from '~/app/core/session';

const BannerInApp = later(() => import('./BannerInApp').then(module => module.BannerInApp));

/** Shows the campaigns meant for whoever logs in, over every page. */
export function BannerMCP() {
  const [vucCode, setVucCode] = useState('');
  useEffect(() => {
    const session = Container.get(UserProvider);
    session.onLogin(() => setVucCode(session.getVucCode() ?? ''));
    return resetWithCustomer(() => setVucCode(''));
  }, []);
  return vucCode !== '' && <BannerInApp vucCode={vucCode} />;
}
