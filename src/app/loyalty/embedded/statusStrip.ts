import { Container } from '~/app/core/container';
import { useVisitEffect } from '~/app/core/page';
import { StatusStrip } from '~/app/core/StatusStrip';

let wanted: string | undefined;
let isInFront = false;
const paint = () => Container.get(StatusStrip).setState({ color: isInFront ? wanted : undefined });

/** For the programme, whose screens each have a colour */
export function paintStatusBar(color: string): void {
  wanted = color;
  paint();
}

/** The strip has the programme's colour as long as its page is in front. */
export function useStatusStrip(): void {
  useVisitEffect(() => {
    isInFront = true;
    paint();
    return () => {
      isInFront = false;
      paint();
    };
  });
}
