import type { NavigationState } from '@react-navigation/native';

type Entry = Pick<NavigationState['routes'][number], 'name' | 'params'> & { key?: string };

/**
 * The stack once a flow has ended: its open steps, up to the page that asks for the end, have given way to its result, which
 * may be the first of them or the page beneath. What the customer has opened since stays on top, and so does another flow of
 * the same steps beneath. Nothing when they have left the flow.
 */
export function endFlow(
  stack: readonly Entry[],
  asker: string | undefined,
  steps: readonly string[],
  result: Entry,
): Entry[] | undefined {
  const end = stack.findIndex(({ key }) => key !== undefined && key === asker) + 1;
  const flow = stack.slice(0, end);
  const open = steps.map(step => flow.findLastIndex(({ name }) => name === step)).filter(place => place >= 0);
  if (open.length === 0) return undefined;
  const first = Math.min(...open);
  const isFirst = flow[first]?.name === result.name;
  const beneath = stack.slice(0, isFirst ? first + 1 : first);
  const above = stack.slice(end);
  const before = beneath.at(-1);
  if (before?.name !== result.name) return [...beneath, result, ...above];
  return [...beneath.slice(0, -1), { ...before, params: result.params ?? before.params }, ...above];
}
