/** Of what is asked again and again only the last question counts, however late an earlier answer comes. */
export class LastQuestion {
  private last?: object;

  /** What it gives tells at any time whether the question still counts. */
  begin(): () => boolean {
    const question = {};
    this.last = question;
    return () => this.last === question;
  }

  /** From now on no answer counts that is still on its way. */
  forget(): void {
    this.last = undefined;
  }
}
