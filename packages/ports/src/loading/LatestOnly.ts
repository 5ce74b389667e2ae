/** Of what is asked again and again only the last question counts, however late an earlier answer comes. */
export class LatestOnly {
  private last = {};

  /** What it gives tells at any time whether the question still counts. */
  begin(): () => boolean {
    this.forget();
    return this.join();
  }

  /** The same for what belongs to the last question and counts no longer than that one. */
  join(): () => boolean {
    const { last } = this;
    return () => this.last === last;
  }

  /** From now on no answer counts that is still on its way. */
  forget(): void {
    this.last = {};
  }
}
