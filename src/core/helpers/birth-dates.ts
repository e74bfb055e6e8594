/** The birth date of someone who turns so many today; it presets the date of a guest. */
export function getChildBirthDate(age: number): Date {
  const date = new Date();
  date.setFullYear(date.getFullYear() - age);
  return date;
}

export function getDefaultAdultBirthDate(): Date {
  return getChildBirthDate(18);
}
