import type { ReservationInvoice } from '@/core/records/reservation';

/** "100****0146" */
export function maskIdentityNumber(identityNumber?: string): string {
  if (!identityNumber) return '';
  const digits = identityNumber.replace(/\s/g, '');
  return `${digits.slice(0, 3)}****${digits.slice(-4)}`;
}

/** Name, tax number and address of an invoice. */
export function invoiceLines(invoice: ReservationInvoice) {
  const { type, firstName, lastName, companyName, taxOffice, taxNumber, identityNumber } = invoice;
  const person = `${firstName} ${lastName}`;
  const known = {
    individual: { name: person, tax: maskIdentityNumber(identityNumber) },
    selfEmployed: { name: `${person} / ${companyName}`, tax: taxOffice.taxOfficeName },
    corporate: { name: companyName, tax: `${taxOffice.taxOfficeName} / ${taxNumber}` },
  }[type];
  return { ...known, address: [invoice.address, invoice.cityName, invoice.countryName].filter(Boolean).join(' / ') };
}
