let current: string | undefined;
let changes = 0;

/** Notes whose programme this is from now on; nobody's without a number. True when that is a change. */
export function changeMember(memberNumber: string | undefined): boolean {
  const next = memberNumber || undefined;
  if (next === current) return false;
  current = next;
  changes += 1;
  return true;
}

/** What it gives tells whether it is still the same member, for answers that take their time. */
export function watchMember(): () => boolean {
  const before = changes;
  return () => changes === before;
}
