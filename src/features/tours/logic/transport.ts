/** Server's text for a tour without transport. */
const NO_TRANSPORT = 'Gidiş Yok, Dönüş Yok';

export const hasTransport = (name?: string) => !!name && name !== NO_TRANSPORT;
