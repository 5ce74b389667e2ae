/**
 * What the customer has seen of a record while its form is open: as it was opened, and what was sent since, of which all or a
 * part may hold by now. `partsOf` gives a text for each part that is saved by itself.
 */
export class SeenRecord<Stored> {
  private seen: readonly Stored[];

  constructor(
    opened: Stored,
    private readonly partsOf: (record: Stored) => readonly string[],
  ) {
    this.seen = [opened];
  }

  /** Whether they have seen all that the record holds now. Otherwise saving the form would take back what it doesn't show. */
  hasSeen(now: Stored): boolean {
    const seen = this.seen.map(record => this.partsOf(record));
    return this.partsOf(now).every((text, place) => seen.some(parts => parts[place] === text));
  }

  /** For right before it is sent. */
  send(record: Stored): void {
    this.seen = [...this.seen, record];
  }

  /** Nothing else holds any more: the form shows this, or it has been saved. */
  begin(record: Stored): void {
    this.seen = [record];
  }
}
