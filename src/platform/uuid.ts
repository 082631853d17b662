export { randomUUID as createUuid } from 'expo-crypto';
