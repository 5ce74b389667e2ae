/** A page that wants to know when it appears and disappears. */
export interface VisitedPage {
  props: { route: { name: string; key?: string } };
  componentDidAppear?(): void;
  componentDidDisappear?(): void;
}

export interface Subscription {
  remove(): void;
}

/** Which screens are shown, and which pages want to be told. */
export class PageVisits {
  private readonly pages = new Set<VisitedPage>();
  private readonly shown = new Set<string>();

  /** A page that binds while its screen is shown is told at once: the first focus often comes before it. */
  bind(page: VisitedPage | null | undefined): Subscription {
    if (!page) return { remove() {} };
    this.pages.add(page);
    const { name, key } = page.props.route;
    if (this.shown.has(name) || (key && this.shown.has(key))) page.componentDidAppear?.();
    return { remove: () => this.pages.delete(page) };
  }

  /** With a key only the page of that one entry is told, when a route is open more than once. */
  appear(name: string, key?: string): void {
    this.shown.add(key ?? name);
    for (const page of this.pagesOf(name, key)) page.componentDidAppear?.();
  }

  disappear(name: string, key?: string): void {
    this.shown.delete(key ?? name);
    for (const page of this.pagesOf(name, key)) page.componentDidDisappear?.();
  }

  /** Lets go of the pages of an entry that has closed. */
  forget(name: string, key: string): void {
    this.shown.delete(key);
    for (const page of this.pagesOf(name, key)) this.pages.delete(page);
  }

  private pagesOf(name: string, key?: string): VisitedPage[] {
    return [...this.pages].filter(
      ({ props: { route } }) => route.name === name && (key === undefined || route.key === key),
    );
  }
}
