export * from './indoors';
export * from './land';
export * from './nature';
export * from './water';
