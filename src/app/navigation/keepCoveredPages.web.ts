/**
 * The navigator takes covered pages out of a browser's layout, and long lists lose their place there. This keeps such
 * pages in the layout, unseen.
 */
export function keepCoveredPages(): void {
  const style = document.createElement('style');
  style.textContent =
    'div[style="display: none;"]:has(> [aria-hidden="true"]) { display: flex !important; visibility: hidden; }';
  document.head.append(style);
}
