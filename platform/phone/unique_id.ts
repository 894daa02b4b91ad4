import { randomUUID } from 'expo-crypto';

/** An identifier that nothing else has. */
export const uniqueId = (): string => randomUUID();
