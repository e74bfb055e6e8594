import { store } from '@/core/store';
import { removeNotificationLink, selectNotificationLink } from '@/core/store/app-navigation';

/** Reads and clears the link of an opened push message in one step: two home screens watch it, one may route it. */
export function takeNotificationLink(): string | undefined {
  const link = selectNotificationLink(store.getState());
  if (link) store.dispatch(removeNotificationLink());
  return link ?? undefined;
}
