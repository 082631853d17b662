import { hmac } from '@noble/hashes/hmac';
import { md5 as md5Digest } from '@noble/hashes/legacy';
import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils';

/** Digests as lower-case hexadecimal text. */
export const hmacSha256 = (text: string, key: string): string =>
  bytesToHex(hmac(sha256, utf8ToBytes(key), utf8ToBytes(text)));

export const md5 = (text: string): string => bytesToHex(md5Digest(utf8ToBytes(text)));
