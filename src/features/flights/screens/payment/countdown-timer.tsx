import { useEffect, useEffectEvent, useState } from 'react';

import { HoldStrip } from '@/components/hold-strip';

const HELD_MS = 600_000;

/** Countdown of the price hold. From its end on, `onTimeUp` is called every second until it returns true. */
export function CountdownTimer({ onTimeUp }: { onTimeUp: () => boolean }) {
  const [end] = useState(() => Date.now() + HELD_MS);
  const [seconds, setSeconds] = useState(HELD_MS / 1000);
  const tick = useEffectEvent(() => {
    // The clock runs on while the phone lets the app sleep.
    const left = Math.max(0, Math.ceil((end - Date.now()) / 1000));
    setSeconds(left);
    return left === 0 && onTimeUp();
  });
  useEffect(() => {
    const timer = setInterval(() => tick() && clearInterval(timer), 1000);
    return () => clearInterval(timer);
  }, []);
  return <HoldStrip seconds={seconds} />;
}
