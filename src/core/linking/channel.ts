/** Passes messages of one kind to its listeners. */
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
