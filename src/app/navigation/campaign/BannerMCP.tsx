import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import BannerInApp from './BannerInApp';

/** Shows the campaigns meant for whoever logs in, over every page. */
export default function BannerMCP() {
  const [vucCode, setVucCode] = useState('');
  useEffect(() => {
    const session = Container.get(UserProvider);
    session.onLogin(() => setVucCode(session.getVucCode() ?? ''));
  }, []);
  return <BannerInApp vucCode={vucCode} />;
}
