export { onAppLink, openAppLink } from './appLinks';
export * from './doors';
export { holdPage, isLeftByCustomer, isPageHeld, isPageSending, mayClose, moveApp } from './heldPages';
export { Navigation, type NavigationOptions, type NavigationRef, type Route } from './Navigation';
export { follow, getNavigationRef, legacyNavigationRef, packageNavigationRef } from './navigationReferences';
export type { Subscription, VisitedPage } from './PageVisits';
export { isTab, TAB_BAR, type TabName, tabNames } from './tabs';
export { useClosePage, usePageKey } from './useClosePage';
export { prefer, telling, toPackage, toPage, type Way } from './ways';
