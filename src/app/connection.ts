/**
 * Something that a module needs of features above it. The store hands it in when it is built, so that the
 * module depends on none of them while it loads.
 */
export function createConnection<T>(): [connect: (given: T) => void, connected: () => T] {
  let connected: T | undefined;
  return [
    (given) => {
      connected = given;
    },
    () => {
      if (!connected) throw new Error('The store has not been built yet');
      return connected;
    },
  ];
}
