import { describe, expect, it } from 'vitest';
import type { z } from 'zod';
import * as validators from './validators';

describe('single fields', () => {
  it.each([
    ['anna@example.com', true],
    ['anna.b+c@mail.example.co', true],
    ['anna@my-mail.example.com', true],
    ['"anna b"@example.com', true],
    ['anna@[127.0.0.1]', true],
    ['anna@müller.de', true],
    ['anna@example.c', false],
    ['anna@example.dé', false],
    ['anna@mül_ler.de', false],
    ['anna@mül ler.de', false],
    ['anna@jo@müller.de', false],
    ['anna@müller', false],
    ['.anna@example.com', false],
    ['anna..b@example.com', false],
    ['anna@example', false],
    [' anna@example.com', false],
  ])('the e-mail address %j is valid: %s', (text, expected) => {
    expect(validators.validateEmail(text)).toBe(expected);
  });

  it.each([
    ['+12 345 678', true],
    ['(+49) 30-123_4', true],
    ['1234', false],
    ['12a45', false],
    ['12+345', false],
  ])('the phone number %j is valid: %s', (text, expected) => {
    expect(validators.phoneValidation(text)).toBe(expected);
  });

  it.each([
    ['500', true],
    ['8000', true],
    ['499', false],
    ['8001', false],
    ['2000.5', false],
    ['', false],
  ])('%j calories a day are valid: %s', (text, expected) => {
    expect(validators.caloriesValidation(text)).toBe(expected);
  });

  it.each([
    ['Anna Berg', true],
    [' Anna ', false],
  ])('%j is a full name: %s', (text, expected) => {
    expect(validators.validateFullName(text)).toBe(expected);
  });
});

describe('forms', () => {
  const faults = (schema: z.ZodType, values: object) =>
    schema.safeParse(values).error?.issues.map(({ path, message }) => `${path}: ${message}`) ?? [];
  const person = { name: 'Jo', email: 'jo@example.com', password: 'secret', confirmPassword: 'secret' };

  it.each([
    ['nothing wrong', validators.registerSchema(), person, []],
    ['a name with a digit', validators.registerSchema(), { ...person, name: 'Jo3' }, ['name: Wrong format']],
    [
      'an empty name: the passwords are compared all the same',
      validators.registerSchema(),
      { ...person, name: '', password: 'secrets' },
      [
        'name: Required',
        'name: Minimum length is 2',
        'name: Wrong format',
        'confirmPassword: Passwords must match',
      ],
    ],
    [
      'a short password',
      validators.loginSchema(),
      { email: 'jo@example.com', password: '12345' },
      ['password: Minimum length is 6'],
    ],
    [
      'a short password, translated',
      validators.loginSchema((key, values) => `${key} ${values?.length}`),
      { email: 'jo@example.com', password: '12345' },
      ['password: validation:minimumLength 6'],
    ],
    [
      'the old password again',
      validators.changePasswordSchema(),
      { newPassword: 'secret', oldPassword: 'secret', retypePassword: 'secrets' },
      ['newPassword: Password provided is same as old one', 'retypePassword: Passwords must match'],
    ],
    ['a missing name', validators.changeNameSchema(), {}, ['name: Required']],
  ])('%s', (_, schema, values, expected) => {
    expect(faults(schema, values)).toEqual(expected);
  });
});
