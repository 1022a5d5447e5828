import { BlockList, isIPv6 } from 'node:net';
import { networkInterfaces } from 'node:os';

/** Ranges that lead to this machine, to its network or to nobody. */
const INSIDE = [
  '0.0.0.0/8 10.0.0.0/8 100.64.0.0/10 127.0.0.0/8 169.254.0.0/16 172.16.0.0/12 192.0.0.0/24',
  '192.0.2.0/24 192.88.99.0/24 192.168.0.0/16 198.18.0.0/15 198.51.100.0/24 203.0.113.0/24',
  '224.0.0.0/4 240.0.0.0/4',
  // Some of these carry another address inside; the list itself looks into ::ffff:0:0/96.
  '::/96 64:ff9b::/96 64:ff9b:1::/48 100::/64 2001::/23 2001:db8::/32 2002::/16',
  'fc00::/7 fe80::/10 fec0::/10 ff00::/8',
]
  .join(' ')
  .split(' ');

const inside = new BlockList();
for (const range of INSIDE) {
  const [address = '', bits] = range.split('/');
  inside.addSubnet(address, Number(bits), family(address));
}

function family(address: string) {
  return isIPv6(address) ? 'ipv6' : 'ipv4';
}

/** Whether anybody in the world would reach the same machine under this address. */
export const isPublicAddress = (address: string) => !inside.check(address, family(address));

export function isOwnAddress(address: string): boolean {
  const own = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  return (
    address === '::1' || /^127\./.test(address) || own.some((entry) => entry.address === address)
  );
}
