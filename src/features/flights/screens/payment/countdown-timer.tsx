import { useEffect, useEffectEvent, useState } from 'react';

import { HoldStrip } from '@/components/hold-strip';

const HELD_MS = 600_000;

interface CountdownTimerProps {
  /** Whether the hold has ended before its time. */
  isOver: () => boolean;
  /** Called every second from the hold's end on, until it returns true. */
  onTimeUp: () => boolean;
}

/** Countdown of the price hold. */
export function CountdownTimer({ isOver, onTimeUp }: CountdownTimerProps) {
  const [end] = useState(() => Date.now() + HELD_MS);
  const [seconds, setSeconds] = useState(HELD_MS / 1000);
  const tick = useEffectEvent(() => {
    // The clock runs on while the phone lets the app sleep.
    const left = isOver() ? 0 : Math.max(0, Math.ceil((end - Date.now()) / 1000));
    setSeconds(left);
    return left === 0 && onTimeUp();
  });
  useEffect(() => {
    const timer = setInterval(() => tick() && clearInterval(timer), 1000);
    return () => clearInterval(timer);
  }, []);
  return <HoldStrip seconds={seconds} />;
}
