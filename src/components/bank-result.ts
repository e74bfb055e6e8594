/** Values with broken percent-encoding stay as they are. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** An address to which a bank has led. Its values stay as they were written: signatures hold "=" and "+". */
export function splitAddress(address: string): { page: string; query: Record<string, string> } {
  const [page = '', ...rest] = address.split('#', 1)[0]!.split('?');
  const entries = rest
    .join('?')
    .split('&')
    .map((pair) => {
      const [name = '', ...value] = pair.split('=');
      return [name, decode(value.join('='))] as const;
    });
  return { page, query: Object.fromEntries(entries.filter(([name]) => name)) };
}
