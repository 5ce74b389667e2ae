import { lazy, Suspense, useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { UserProvider } from '~/app/core/session';

const BannerInApp = lazy(() => import('./BannerInApp'));

/** Shows the campaigns meant for whoever logs in, over every page. */
export function BannerMCP() {
  const [vucCode, setVucCode] = useState('');
  useEffect(() => {
    const session = Container.get(UserProvider);
    session.onLogin(() => setVucCode(session.getVucCode() ?? ''));
    return resetWithCustomer(() => setVucCode(''));
  }, []);
  if (!vucCode) return null;
  return (
    <Suspense fallback={null}>
      <BannerInApp vucCode={vucCode} />
    </Suspense>
  );
}
