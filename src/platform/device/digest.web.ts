import { sha256 as hash } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

import type * as phone from './digest';

/** The browser's own digest works on secure pages only, which a phone in the same network doesn't get. */
export const sha256: typeof phone.sha256 = async (text) => bytesToHex(hash(utf8ToBytes(text)));
