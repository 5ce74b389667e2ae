import { Component } from 'react';

/** What stands around a part of the app and decides whether it is shown. */
export class NavigationGuard<Props = object> extends Component<Props> {}
