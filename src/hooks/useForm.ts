import { useCallback, useEffect } from 'react';
import { type FieldValues, type Resolver, useForm as useFormState } from 'react-hook-form';
import type { z } from 'zod';

interface FormOptions<Values extends FieldValues, Output> {
  initialValues: Values;
  /** Called with the values as the schema returns them, for instance without the spaces around a text. */
  onSubmit: (values: Output) => void | Promise<void>;
  validationSchema: z.ZodType<Output, Values>;
  validateOnMount?: boolean;
  validateOnChange?: boolean;
}

/** A form whose fields show their error until the person types in them again. */
export function useForm<Values extends FieldValues, Output>({
  initialValues,
  onSubmit,
  validationSchema,
  validateOnMount = false,
  validateOnChange = true,
}: FormOptions<Values, Output>) {
  type Field = Extract<keyof Values, string>;

  const form = useFormState<FieldValues>({
    defaultValues: initialValues,
    resolver: judgeBy(validationSchema),
    // The library can't tell when to check the fields, because they aren't registered native inputs. This hook calls
    // `trigger` itself.
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
  });
  const { setValue, trigger, clearErrors, setError } = form;

  useEffect(() => {
    if (validateOnMount) trigger();
  }, [validateOnMount, trigger]);

  const handleChange = useCallback(
    (field: Field) => (value: unknown) => {
      setValue<string>(field, value, { shouldDirty: true });
      if (validateOnChange) trigger();
    },
    [setValue, trigger, validateOnChange],
  );

  const setFieldError = useCallback(
    (field: Field, message?: string) => (message ? setError(field, { message }) : clearErrors(field)),
    [setError, clearErrors],
  );

  const handleChangeAndReset = useCallback(
    (field: Field) => {
      const change = handleChange(field);
      return (value: unknown) => {
        change(value);
        setFieldError(field);
      };
    },
    [handleChange, setFieldError],
  );

  const values: Values = { ...initialValues, ...form.watch() };
  const errors: Partial<Record<string, string>> = Object.fromEntries(
    Object.entries(form.formState.errors).map(([field, error]) => [field, String(error?.message)]),
  );

  return {
    ...form,
    values,
    errors,
    isValid: Object.keys(errors).length === 0,
    isSubmitting: form.formState.isSubmitting,
    handleChange,
    handleChangeAndReset,
    setFieldError,
    /** Ignores its arguments, so it can be passed to a button as `onPress`. */
    handleSubmit: () => form.handleSubmit((valid) => onSubmit(validationSchema.parse(valid)))(),
  };
}

/** If a field has several errors, the first one is shown. */
function judgeBy(schema: z.ZodType): Resolver<FieldValues> {
  return (values) => {
    const { success, error } = schema.safeParse(values);
    if (success) return { values, errors: {} };
    const faults = error.issues.map(({ path, message }) => [String(path[0]), { type: 'schema', message }]);
    return { values: {}, errors: Object.fromEntries(faults.reverse()) };
  };
}
