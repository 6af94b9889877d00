import { validators } from '@zuroruride/ru-duzav';
import { z } from 'zod';
import { locale, type TextLookup, type TextValues } from '@/locales';

/*
 * What the forms accept. The messages are translated when a schema is made; without a translator they are
 * English.
 */
type Translator = Pick<TextLookup, 'dynamic'>;

/** Checks an e-mail address. Send the one in the result, which has no blanks around it. */
export const createLoginSchema = (t?: Translator) =>
  z.object({
    email: z.string(messages(t).required).trim().min(1, messages(t).required).regex(validators.emailPattern),
  });

export const createOTPSchema = (t?: Translator) =>
  z.object({
    otp: z
      .string(messages(t).required)
      .length(6, messages(t).notFullCode)
      .regex(/^\d*$/, messages(t).wrongFormat),
  });

export const createProblemReportSchema = (t?: Translator) =>
  z.object({
    note: z.string(messages(t).required).regex(/\S/, messages(t).required),
    subject: requiredText(messages(t).required),
    feature: z.string().optional(),
  });

export const createUserNameSchema = (t: Translator) =>
  z.object({
    firstName: z.string().trim().min(1, t.dynamic('personalInfo:pleaseEnterFirstName')),
    lastName: z.string().trim().default(''),
  });

export const createMessageSchema = (t?: Translator) =>
  z.object({ message: requiredText(messages(t).required) });

export function createProfileSchema(t?: Translator) {
  const { required, wrongFormat, minimumLength, maximumLength } = messages(t);
  const measure = z.number(required).int(wrongFormat).positive(wrongFormat);
  return z.object({
    fullName: requiredText(required)
      .min(2, minimumLength(2))
      .max(40, maximumLength(40))
      .regex(validators.namePattern, wrongFormat),
    email: requiredText(required).regex(validators.emailPattern, wrongFormat),
    height: measure,
    weight: measure,
    target_weight: measure,
  });
}

export const phoneRegExp = /^(?:\(?\+)?[\d_ ()-]*$/;

const requiredText = (message: string) => z.string(message).min(1, message);

function messages(t?: Translator) {
  const message = (key: string, english: string, values?: TextValues) =>
    t && locale.exists(`validation:${key}`) ? t.dynamic(`validation:${key}`, values) : english;
  return {
    required: message('required', 'Required'),
    wrongFormat: message('wrongFormat', 'Wrong format'),
    notFullCode: message('notFullCode', 'Some symbols are missing'),
    minimumLength: (length: number) => message('minimumLength', `Minimum length is ${length}`, { length }),
    maximumLength: (length: number) => message('maximumLength', `Maximum length is ${length}`, { length }),
  };
}
