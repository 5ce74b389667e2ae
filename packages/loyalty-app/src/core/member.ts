let current: string | undefined;
let changes = 0;

/** Notes whose programme this is from now on; true when it was somebody else's before. */
export function changeMember(memberNumber: string | undefined): boolean {
  if (!memberNumber || memberNumber === current) return false;
  const isOther = current !== undefined;
  current = memberNumber;
  changes += 1;
  return isOther;
}

/** What it gives tells whether it is still the same member, for answers that take their time. */
export function watchMember(): () => boolean {
  const before = changes;
  return () => changes === before;
}
