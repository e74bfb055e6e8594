/*
 * Joins name and surname into one line and passes phone and e-mail on untouched.
 */
import { ReachLines } from './reach-lines';

interface ContactInfoProps {
  name: string;
  surname: string;
  email: string;
  phone: string;
}

export function ContactInfo({ name, surname, ...reach }: ContactInfoProps) {
  return <ReachLines title="İletişim Bilgileri" name={`${name} ${surname}`} {...reach} />;
}
