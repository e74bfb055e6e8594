/** How the server names a tour without transport. */
const NO_TRANSPORT = 'Gidiş Yok, Dönüş Yok';

export const hasTransport = (name?: string) => !!name && name !== NO_TRANSPORT;
