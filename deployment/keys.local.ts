/** Keys of the cloud on this machine. It runs for whoever starts it, so they protect nothing. */
export const localKeys = {
  international: { key: '20270101', secret: '5b0e6f1c2d3a49788796a5b4c3d2e1f0' },
  mainland: { key: '202701019', secret: 'p1l2u3m4g5r6o7v8e9l0o1c2a3l4k5e6' },
  dailyTimePassword: 'plum20',
  tokenLogin: {
    action: 'backend_token_login',
    offset: 4,
    constant: '0a1b2c3d4e5f60718293a4b5c6d7e8f901234567',
  },
};
