import { localDay } from '@/core/helpers/stay';
import { twoDigits } from '@/core/helpers/text';
import type { PickerItem } from '@/core/records/picker-item';

export const TODAY = 'bugun';

export const callDays: PickerItem[] = [
  { label: 'Bugün', value: TODAY },
  { label: 'Yarın', value: 'yarin' },
];

interface Slot extends PickerItem {
  value: string;
  start: string;
  endHour: number;
}

const slots = [9, 11, 13, 15, 17, 19, 21, 23].map((hour): Slot => {
  const endHour = (hour + 2) % 24;
  const [first, last] = [hour, endHour].map(twoDigits);
  return { label: `${first}:00-${last}:00`, value: `${first}-${last}`, start: `${first}:00`, endHour };
});

/** Whether a call can still be had in a slot today. The last one ends after midnight. */
export function isTimeSlotVisible(value: string, hour: number): boolean {
  if (!value) return false;
  const slot = slots.find((each) => each.value === value);
  if (!slot) return true;
  return slot.endHour === 1 ? hour === 23 || hour === 0 : hour < slot.endHour;
}

/** Slots that are left on a day. */
export const offeredSlots = (day: string, now = new Date()): PickerItem[] =>
  day === TODAY ? slots.filter(({ value }) => isTimeSlotVisible(value, now.getHours())) : slots;

/** Day by the phone's calendar; today, when none was chosen. */
export function getCallMeDay(day: string, now = new Date()) {
  const daysAhead = day === 'yarin' ? 1 : 0;
  return localDay(new Date(now.getFullYear(), now.getMonth(), now.getDate() + daysAhead));
}

export const getCallMeTime = (value: string) => slots.find((slot) => slot.value === value)?.start ?? '';
