let key = '';

/** Sets the maker's public Ed25519 key, in base64. Only packages signed with its private key install. */
export function trustPackagesSignedWith(publicKey: string) {
  key = publicKey;
}

export const trustedKey = () => key;
