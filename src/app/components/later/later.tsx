import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { loadStrings } from '~/app/core/texts';

const RETRY_AFTER = 3000;

interface Source<Props> {
  prepare(): Promise<ComponentType<Props>>;
  placeholder: ReactNode | ((props: Props) => ReactNode);
  loaded?: ComponentType<Props>;
}

/**
 * A component whose code and texts are fetched when it is first drawn, and again for as long as that fails. React's own
 * `lazy` holds back what has come for up to 300 ms, which a first screen would wait for.
 */
export function later<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: Source<Props>['placeholder'] = null,
): ComponentType<Props> {
  const source: Source<Props> = {
    placeholder,
    prepare: async () => {
      const [component] = await Promise.all([load(), loadStrings()]);
      source.loaded = component;
      return component;
    },
  };
  return props => <Part source={source} props={props} />;
}

function Part<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  const [Component, setComponent] = useState(() => source.loaded);
  useEffect(() => {
    if (Component) return;
    let isShown = true;
    let next: ReturnType<typeof setTimeout>;
    const fetchCode = () =>
      source.prepare().then(
        component => isShown && setComponent(() => component),
        () => {
          if (isShown) next = setTimeout(fetchCode, RETRY_AFTER);
        },
      );
    // Phones have the code and run it at once: not before what is being drawn is there.
    next = setTimeout(fetchCode, 0);
    return () => {
      isShown = false;
      clearTimeout(next);
    };
  }, [source, Component]);
  if (Component) return <Component {...props} />;
  return typeof source.placeholder === 'function' ? source.placeholder(props) : source.placeholder;
}
