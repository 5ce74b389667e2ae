import { Component, PureComponent } from 'react';
import type { OpenedWith, PageProps } from './Pages';

/** Base of the host's pages. A page that binds itself to `Navigation` is told when it appears and disappears. */
export abstract class AppPageComponent<
  Props extends OpenedWith<object> = PageProps,
  State extends object = object,
> extends Component<Props, State> {
  componentDidAppear(): void {}
  componentDidDisappear(): void {}
}

/** The same, redrawn only when a property or state value changes. */
export abstract class AppPagePureComponent<
  Props extends OpenedWith<object> = PageProps,
  State extends object = object,
> extends PureComponent<Props, State> {
  componentDidAppear(): void {}
  componentDidDisappear(): void {}
}
