/** Listens to an event of the page, which plays what a phone would hear from outside. Returns how to stop. */
export function onBrowserEvent<Detail>(name: string, listener: (detail: Detail) => void): () => void {
  // Unit tests have a window without events.
  if (typeof window === 'undefined' || !window.addEventListener) return () => {};
  const handle = (event: Event) => listener((event as CustomEvent<Detail>).detail);
  window.addEventListener(name, handle);
  return () => window.removeEventListener(name, handle);
}
