let key = '';

/** The maker's public Ed25519 key, in base64. Nothing that another key signed is installed. */
export function trustPackagesSignedWith(publicKey: string) {
  key = publicKey;
}

export const trustedKey = () => key;
