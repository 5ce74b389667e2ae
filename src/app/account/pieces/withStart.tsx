import { type ComponentType, useEffect } from 'react';
import type { PageProps } from '~/app/core/page';

/**
 * A page in the middle of a flow, which can't do without a parameter. Links, and a browser that loads its page again,
 * come without it and start the flow anew.
 */
export const withStart = <Params extends object>(
  Page: ComponentType<PageProps<Params>>,
  needed: keyof Params,
  start: () => void,
) =>
  function WithStart(props: PageProps<Params>) {
    const isStarted = Boolean(props.route.params?.[needed]);
    useEffect(() => {
      if (!isStarted) start();
    }, [isStarted]);
    return isStarted ? <Page {...props} /> : null;
  };
