import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, AppState } from 'react-native';

interface PageTurnerProps {
  /** Milliseconds between two pages. */
  every: number;
  page: number;
  isHeld: boolean;
  onTurn: () => void;
}

/**
 * Turns the page at intervals. Not while it is held, the screen or the app isn't in front, or the traveller has asked
 * the system for less motion, as browser tests do.
 */
export function PageTurner({ every, page, isHeld, onTurn }: PageTurnerProps) {
  const isFocused = useIsFocused();
  const isAppInFront = useAppInFront();
  const isCalm = useReducedMotion();
  const turn = useEffectEvent(onTurn);
  const isTurning = isFocused && isAppInFront && !isCalm && !isHeld;
  useEffect(() => {
    if (!isTurning) return;
    const timer = setTimeout(() => turn(), every);
    return () => clearTimeout(timer);
  }, [isTurning, every, page]);
  return null;
}

function useAppInFront() {
  const [isInFront, setInFront] = useState(true);
  useEffect(() => {
    const watch = AppState.addEventListener('change', (state) => setInFront(state === 'active'));
    return () => watch?.remove();
  }, []);
  return isInFront;
}

function useReducedMotion() {
  const [isReduced, setReduced] = useState(true);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
    const watch = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => watch?.remove();
  }, []);
  return isReduced;
}
