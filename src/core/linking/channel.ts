/** One kind of message between parts of the app that don't know each other. */
export function createChannel<Message>() {
  const listeners = new Set<(message: Message) => void>();
  return {
    emit: (message: Message) => listeners.forEach((listener) => listener(message)),
    /** Returns how to stop listening. */
    listen(listener: (message: Message) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
