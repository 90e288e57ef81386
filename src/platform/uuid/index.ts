export { randomUUID as newUuid } from 'expo-crypto';
