import { z } from 'zod';

/** A translator that knows the "validation" texts. Without one the messages are English. */
export type Translate = (key: string, values?: { length: number }) => string;

/** What follows the last dot has to be Latin letters. However long a text is, it is checked quickly. */
export const emailPattern =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[\p{L}\p{M}\d-]+\.)+[a-z]{2,})$/iu;

export const namePattern = /^[^\d_!¡?÷¿/\\+=@#$%ˆ&*(){}|~<>;:[\]]{2,}$/;

const phonePattern = /^(?:\(?\+)?[\d _()-]*$/;

export const validateEmail = (text: string) => emailPattern.test(text);

/** A first and a last name, at least. */
export const validateFullName = (text: string) => text.trim().includes(' ');

export const phoneValidation = (text: string) => phonePattern.test(text) && text.length > 4;

export const caloriesValidation = (text: string) =>
  /^\d+$/.test(text) && Number(text) >= 500 && Number(text) <= 8000;

export function loginSchema(t?: Translate) {
  const { email, password } = fields(t);
  return z.object({ email, password });
}

export function registerSchema(t?: Translate) {
  const { required, minimum, maximum, wrongFormat, email, password } = fields(t);
  const name = required.check(minimum(2), maximum(40), z.regex(namePattern, wrongFormat));
  return z
    .object({ name, email, password, confirmPassword: password })
    .refine((form) => form.confirmPassword === form.password, samePassword('confirmPassword'));
}

export function changePasswordSchema(t?: Translate) {
  const { password, sameOldPassword } = fields(t);
  return z
    .object({ newPassword: password, oldPassword: password, retypePassword: password })
    .refine((form) => form.newPassword !== form.oldPassword, {
      path: ['newPassword'],
      error: sameOldPassword,
      when: always,
    })
    .refine((form) => form.retypePassword === form.newPassword, samePassword('retypePassword'));
}

export const passwordResetSchema = (t?: Translate) => z.object({ email: fields(t).email });

export const changeNameSchema = (t?: Translate) => z.object({ name: fields(t).required });

function fields(t?: Translate) {
  const message = (key: string, english: string, length?: number) => {
    if (!t) return english;
    return length === undefined ? t(`validation:${key}`) : t(`validation:${key}`, { length });
  };
  const minimum = (length: number) =>
    z.minLength(length, message('minimumLength', `Minimum length is ${length}`, length));
  const maximum = (length: number) =>
    z.maxLength(length, message('maximumLength', `Maximum length is ${length}`, length));

  const missing = message('required', 'Required');
  const required = z.string(missing).min(1, missing);

  return {
    required,
    minimum,
    maximum,
    wrongFormat: message('wrongFormat', 'Wrong format'),
    sameOldPassword: message('sameOldPassword', 'Password provided is same as old one'),
    email: required.check(z.regex(z.regexes.email, message('email', 'Email format is incorrect'))),
    password: required.check(minimum(6)),
  };
}

const samePassword = (field: string) => ({ path: [field], error: 'Passwords must match', when: always });

/** Whether two passwords match is checked even while other fields have errors, so people hear of all errors at once. */
const always = () => true;
