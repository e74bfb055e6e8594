/*
 * Serves the customer relations forms: their choices, the sales offices, a request to be called
 * and four plain forms built by `form`. Nothing that is sent in gets stored here. The request to
 * be called relies on the codes of the member area, so a number has to be confirmed there first.
 */
import type { FormTypes, SalesOffices } from '@/core/records/forms';
import { wantCode } from '../member/checks';
import { expire } from '../member/codes';
import { Refusal, type Area, type Route } from '../route';
import { offices } from './offices';

const formTypes: FormTypes = {
  subjectList: {
    '1': 'Rezervasyon',
    '2': 'Ödeme ve Fatura',
    '3': 'İptal ve Değişiklik',
    '4': 'VA Rude',
    '5': 'Öneri ve Şikayet',
  },
  requestType: { toplanti: 'Toplantı', okul: 'Okul Gezisi', dugun: 'Düğün', spor: 'Spor Kafilesi', diger: 'Diğer' },
  requesterType: { kurum: 'Kurum', acente: 'Acente', okul: 'Okul', bireysel: 'Bireysel' },
};

/** Route of a form. Only the e-mail address and the message, or the like, are checked. */
const form = (name: string): Route => ({
  call: `POST /common/${name}`,
  answer({ body }) {
    if (!body.email) throw new Refusal('Lütfen formu kontrol ediniz.', { email: ['E-posta adresi zorunludur.'] });
    return {};
  },
});

/** Customer relations. */
export const forms: Area = {
  routes: [
    { call: 'GET /common/form-types', answer: () => formTypes },
    { call: 'POST /common/sale-offices', answer: (): SalesOffices => ({ saleOffices: offices }) },
    {
      call: 'POST /common/call-me',
      answer({ body }) {
        const phone = String(body.phoneNumber ?? '');
        // A missing number is a normal answer with `isSuccess` false, unlike the refusal that a
        // wrong code brings.
        if (!phone) return { isSuccess: false, resultMessage: 'Lütfen telefon numaranızı giriniz.' };
        // Throws unless this number was confirmed with this code, so nothing below runs without
        // it.
        wantCode(phone, String(body.OTPCode ?? ''));
        // Has to come after the check: it ends the code, and a second request with it is refused.
        expire(phone);
        return { isSuccess: true, resultMessage: 'Talebiniz alındı. En kısa sürede sizi arayacağız.' };
      },
    },
    ...['contact-form', 'customer-service-form', 'group-reservation-form', 'sales-office-form'].map(form),
  ],
};
