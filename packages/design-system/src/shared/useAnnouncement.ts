import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a phone's screen reader say a text that appears by itself; browsers do so for every alert and status. */
export function useAnnouncement(text?: string): void {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
