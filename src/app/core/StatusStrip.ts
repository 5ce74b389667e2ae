import { StateContainer } from './StateContainer';

/** The strip under the phone's status bar. It has the header's colour, unless the page in front brings its own. */
export class StatusStrip extends StateContainer<{ color?: string }> {
  state: { color?: string } = {};
}
