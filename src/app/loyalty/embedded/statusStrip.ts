import { Container } from '~/app/core/container';
import { StateContainer, useContainer } from '~/app/core/StateContainer';
import { useStripColor } from '~/app/core/StatusStrip';

class ProgrammeColor extends StateContainer<{ color?: string }> {
  state: { color?: string } = {};
}

/** For the programme, whose screens each have a colour */
export const paintStatusBar = (color: string) => Container.get(ProgrammeColor).setState({ color });

/** The strip has the programme's colour as long as its page is in front. */
export const useStatusStrip = () => useStripColor(useContainer(ProgrammeColor, ({ color }) => color));
