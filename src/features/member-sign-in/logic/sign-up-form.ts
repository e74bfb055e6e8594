/*
 * Defines the values of the last sign-up form and judges them in two passes built from the same
 * kind of rule. The schema goes field by field and keeps one message for each invalid field;
 * findLastErrors then collects the messages of a flat list. Both passes take the process type,
 * because password rules don't apply to a known member who is completing the sign-up. Stored data
 * of such a member can be turned into form values beforehand.
 */
import { getDefaultValidationMessage, validateOver18 } from '@/components/fields/validation';
import { readBirthDate } from '@/core/helpers/birth-dates';
import { REGEX_NAME, REGEX_PASSPORT, REGEX_PASSWORD, validateTCIdentity } from '@/core/helpers/patterns';
import type { RegisterProcessType, SignUpData } from '@/core/records/member';
import type { MemberStoredData } from '@/core/records/member-calls';

/** Last form of the sign-up. */
export interface SignInUpCompleteValues extends SignUpData {
  /**
   * May stay empty for a known member, whose process leaves the password rules out.
   */
  password: string;
  rePassword: string;
}

/**
 * A citizen is assumed until the form says otherwise. The birth date starts as undefined rather
 * than null, since that is what its first rule tests for. The object is shared, so spread it into
 * a new one instead of changing it.
 */
export const emptyForm: SignInUpCompleteValues = {
  name: '',
  surname: '',
  citizenNo: '',
  isCitizen: true,
  birthDate: undefined,
  password: '',
  rePassword: '',
  clubConfirm: false,
  consentConfirm: false,
  messageConfirm: false,
  emailConfirm: false,
  smsConfirm: false,
  callConfirm: false,
};

/** Reads the stored data of a member who never finished the sign-up. */
export function readStoredData(stored: MemberStoredData): Partial<SignInUpCompleteValues> {
  // The passport number decides both the number and the kind: '1' as identity card and 'U1' as
  // passport give citizenNo 'U1' and isCitizen false. An empty passport number counts as none. An
  // unreadable date ends up undefined, which the rules report as a missing one.
  const { firstName: name = '', lastName: surname = '', birthdate = '', idCardNumber, passportNumber } = stored;
  return {
    name,
    surname,
    birthDate: readBirthDate(birthdate) ?? undefined,
    citizenNo: passportNumber || idCardNumber || '',
    isCitizen: !passportNumber,
  };
}

type Field = keyof SignInUpCompleteValues;
/**
 * A field without a key is valid, so an empty object means that the fields passed.
 */
export type FormErrors = Partial<Record<Field, string>>;
/**
 * The predicate is true when the value is fine; the message belongs to the case where it is false.
 * It receives the whole form, so a rule can compare fields, as the repeated password does.
 */
type Rule = [holds: (values: SignInUpCompleteValues) => boolean, message: string];
type Rules = Partial<Record<Field, Rule[]>>;

/**
 * Just the first rule looks at the untrimmed text: three spaces pass it and fail the second with a
 * length of 0. Trimming serves the check alone and leaves the form's value as it was typed.
 */
const nameRules = (field: 'name' | 'surname', label: string): Rule[] => [
  [(values) => values[field] !== '', `${label} alanı zorunludur.`],
  [(values) => values[field].trim().length >= 2, `${label} en az 2 karakter olmalıdır.`],
  [(values) => values[field].trim().length <= 50, `${label} en fazla 50 karakter olabilir.`],
  [(values) => REGEX_NAME.test(values[field].trim()), `${label} sadece harf, boşluk ve tire içerebilir.`],
];

const citizenRules: Rule[] = [
  [({ citizenNo }) => citizenNo !== '', 'T.C. Kimlik No zorunludur.'],
  [({ citizenNo }) => validateTCIdentity(citizenNo), 'Geçersiz T.C. Kimlik No.'],
];

/**
 * Judges the same field as the citizen rules; a form is measured by one list or the other, never
 * both.
 */
const foreignerRules: Rule[] = [
  [({ citizenNo }) => citizenNo !== '', 'Pasaport No zorunludur.'],
  [({ citizenNo }) => REGEX_PASSPORT.test(citizenNo), 'Geçersiz Pasaport No formatı.'],
];

/**
 * Kept together as one group, so that it can be spread into the rules or left out whole. An empty
 * repetition gets its own message before the comparison is reached.
 */
const passwordRules: Rules = {
  password: [
    [({ password }) => password !== '', 'Şifre zorunludur.'],
    [
      ({ password }) => REGEX_PASSWORD.test(password),
      'Şifre en az 8 karakter, 1 büyük harf, 1 küçük harf ve 1 rakam içermelidir.',
    ],
  ],
  rePassword: [
    [({ rePassword }) => rePassword !== '', 'Şifre tekrarı zorunludur.'],
    [({ password, rePassword }) => password === rePassword, 'Şifreler eşleşmiyor.'],
  ],
};

/**
 * The order carries meaning. The first rule stops an undefined date before the later ones
 * dereference it, and a future date is named as such before the age rule could reject it. The last
 * rule subtracts calendar years: in 2027 a birth year of 1908 gives 119 and passes, 1907 gives 120
 * and fails.
 */
const birthDateRules: Rule[] = [
  [({ birthDate }) => birthDate !== undefined, 'Doğum tarihi zorunludur.'],
  [({ birthDate }) => birthDate! <= new Date(), 'Doğum tarihiniz bugünden ileri bir tarih olamaz.'],
  [({ birthDate }) => validateOver18(birthDate), 'Üye olmak için 18 yaşından büyük olmalısınız.'],
  [({ birthDate }) => new Date().getFullYear() - birthDate!.getFullYear() < 120, 'Geçersiz doğum tarihi.'],
];

/**
 * The order of the keys becomes the order of the errors, so a new field belongs where the form
 * shows it. For a known member the spread of false adds nothing, and the password fields have no
 * rules.
 */
const rulesOf = (isCitizen: boolean, isNew: boolean): Rules => ({
  name: nameRules('name', 'Ad'),
  surname: nameRules('surname', 'Soyad'),
  citizenNo: isCitizen ? citizenRules : foreignerRules,
  birthDate: birthDateRules,
  ...(isNew && passwordRules),
  consentConfirm: [[({ consentConfirm }) => consentConfirm, 'Açık Rıza metnini onaylamanız gerekmektedir.']],
});

/**
 * Rules of the form's fields. Each invalid one gets the message of the first rule that it breaks; the uppermost comes
 * first.
 */
export function getSignInUpValidationSchema(processType: RegisterProcessType) {
  // An empty process type is treated like a new member here, so the password rules stay on until a
  // process of a known member is given.
  const isNew = processType === 'register' || processType === '';
  // The process type is fixed once, while the rules are chosen again for each set of values,
  // because isCitizen can change as the form is filled in.
  return (values: SignInUpCompleteValues): FormErrors => {
    const errors: FormErrors = {};
    for (const [field, rules] of Object.entries(rulesOf(values.isCitizen, isNew))) {
      // The search ends at the first broken rule. Later rules of the field don't run, which those
      // relying on an earlier one need.
      const broken = rules.find(([holds]) => !holds(values));
      if (broken) errors[field as Field] = broken[1];
    }
    return errors;
  };
}

/** Stricter rules of the server, checked once every field is valid, and shown in one message. */
const lastRules = (isNew: boolean): Rule[] => [
  [({ name }) => name.length > 2, getDefaultValidationMessage('ad')],
  [({ surname }) => surname.length > 2, getDefaultValidationMessage('soyad')],
  [
    ({ isCitizen, citizenNo }) => !isCitizen || /^\d{11}$/.test(citizenNo),
    getDefaultValidationMessage('tc kimlik numarası'),
  ],
  [({ isCitizen, citizenNo }) => isCitizen || citizenNo.length > 2, getDefaultValidationMessage('pasaport numarası')],
  [({ birthDate }) => validateOver18(birthDate), '18 yaşından büyük olmalısınız.'],
  [
    ({ password }) => !isNew || (password.length >= 6 && password.length <= 30),
    'Şifreniz 6-30 karakter arasında olmalıdır.',
  ],
  [({ password, rePassword }) => !isNew || rePassword === password, 'Şifreler eşleşmiyor.'],
  [({ consentConfirm }) => consentConfirm, 'Açık rıza metnini kabul etmelisiniz.'],
  [
    ({ messageConfirm, emailConfirm, smsConfirm, callConfirm }) =>
      !messageConfirm || emailConfirm || smsConfirm || callConfirm,
    'En az 1 tane iletişim türü seçmelisiniz.',
  ],
];

/**
 * Unlike the field check this keeps each broken rule, in the order of the list. A name of 2
 * characters together with a new password of 31 gives two messages. For a known member the two
 * password rules hold whatever the fields contain.
 */
export const findLastErrors = (values: SignInUpCompleteValues, processType: RegisterProcessType) =>
  lastRules(processType === 'register')
    .filter(([holds]) => !holds(values))
    .map(([, message]) => message);
