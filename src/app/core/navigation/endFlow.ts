import type { NavigationState } from '@react-navigation/native';

type Entry = Pick<NavigationState['routes'][number], 'name' | 'params'> & { key?: string };

/**
 * The stack once a flow has ended: its open steps, and what lies between them, have given way to its result, which may be
 * the first of them or the page beneath. What the customer has opened since stays on top. Nothing when they have left the
 * flow.
 */
export function endFlow(
  stack: readonly Entry[],
  steps: readonly string[],
  result: Entry,
): Entry[] | undefined {
  const isStep = ({ name }: Entry) => steps.includes(name);
  const first = stack.findIndex(isStep);
  if (first < 0) return undefined;
  const isFirst = stack[first]?.name === result.name;
  const beneath = stack.slice(0, isFirst ? first + 1 : first);
  const above = stack.slice(stack.findLastIndex(isStep) + 1);
  const before = beneath.at(-1);
  if (before?.name !== result.name) return [...beneath, result, ...above];
  return [...beneath.slice(0, -1), { ...before, params: result.params ?? before.params }, ...above];
}
