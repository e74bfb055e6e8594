import { useEffect, useState } from 'react';

import { digitsOf } from '@/core/helpers/phone';

const PAUSE_MS = 500;
const BIN_LENGTH = 6;

/** Reports the first six digits once the typing pauses, or at once when the number is whole. */
function createBinWatch(report: (bin: string) => void) {
  let digits = '';
  let pause: ReturnType<typeof setTimeout> | undefined;
  const reportNow = () => report(digits.slice(0, BIN_LENGTH));
  return {
    type(cardNumber: string) {
      digits = digitsOf(cardNumber);
      // A number that is being typed, or mended, keeps what was found for it.
      if (digits && digits.length < BIN_LENGTH) return;
      clearTimeout(pause);
      if (digits.length === 16) reportNow();
      else pause = setTimeout(reportNow, PAUSE_MS);
    },
    stop: () => clearTimeout(pause),
  };
}

/** To be called with the card's number after every change. `report` is the first one that was given. */
export function useBinWatch(report: (bin: string) => void) {
  const [watch] = useState(() => createBinWatch(report));
  useEffect(() => watch.stop, [watch]);
  return watch.type;
}
