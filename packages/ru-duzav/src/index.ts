export * as errors from './errors';
export * as formatters from './formatters';
export * as hooks from './hooks';
export * as linking from './linking';
export * as permissions from './permissions';
export * as time from './time';
export * from './units';
export * as validators from './validators';
