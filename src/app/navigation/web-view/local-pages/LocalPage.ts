export interface Section {
  heading: string;
  /** Paragraphs. */
  text: string[];
  /** Lets the opener of the page start at this section. */
  id?: string;
  /** A button that asks something of the app. */
  action?: { label: string; message: string };
}

/** A page of the app's own, for the brand of that name. */
export type LocalPage = (brand: string) => Section[];
