import { expect, it } from 'vitest';
import type { z } from 'zod';
import { t } from '@/locales';
import * as schemas from './formSchemas';

const firstFault = (schema: z.ZodType, values: object) => schema.safeParse(values).error?.issues[0]?.message;
const login = schemas.createLoginSchema(t);
const code = schemas.createOTPSchema();
const report = schemas.createProblemReportSchema();
const name = schemas.createUserNameSchema(t);

it.each([
  ['a sound address with blanks around it', login, { email: ' jo@example.com ' }, undefined],
  ['an address that ends in one letter', login, { email: 'jo@example.c' }, expect.any(String)],
  ['a code', code, { otp: '012345' }, undefined],
  ['five digits', code, { otp: '01234' }, 'Some symbols are missing'],
  ['a letter in the code', code, { otp: '01234a' }, 'Wrong format'],
  ['no code', code, { otp: '' }, 'Some symbols are missing'],
  ['a report', report, { note: 'It hangs', subject: 'Bug' }, undefined],
  ['a report of blanks', report, { note: '  ', subject: 'Bug' }, 'Required'],
  ['a first name alone', name, { firstName: 'Jo' }, undefined],
  [
    'a first name of blanks',
    name,
    { firstName: ' ', lastName: 'Berg' },
    t('personalInfo:pleaseEnterFirstName'),
  ],
])('judges %s', (_, schema, values, expected) => {
  expect(firstFault(schema, values)).toEqual(expected);
});

it('removes the blanks around an address', () => {
  expect(login.parse({ email: ' jo@example.com ' })).toEqual({ email: 'jo@example.com' });
});
