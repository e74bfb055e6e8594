import { Platform } from 'react-native';

import { useIsStanding } from '@/core/helpers/use-is-standing';

/** How long a message and a window that slides stay in sight after they were closed. */
const LEAVING_MS = { message: 200, window: Platform.OS === 'ios' ? 1000 : 600 };

/** Opens a window after another one: a phone shows none while the last is still leaving. */
export function useNextWindow() {
  const isStanding = useIsStanding();
  return (open: () => void, after: keyof typeof LEAVING_MS = 'window') =>
    void setTimeout(() => isStanding() && open(), LEAVING_MS[after]);
}
