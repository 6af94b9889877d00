import { useCallback, useEffect } from 'react';
import { type FieldValues, type Resolver, useForm as useFormState } from 'react-hook-form';
import type { z } from 'zod';

interface FormOptions<Values extends FieldValues, Output> {
  initialValues: Values;
  /** Gets what the schema makes of the values, so what is sent is what was judged. */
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
    // Both are decided here: a field that no native input is registered for gets no events of its own.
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
    /** Takes no notice of what it is called with, so a button can have it as its press handler. */
    handleSubmit: () => form.handleSubmit((valid) => onSubmit(validationSchema.parse(valid)))(),
  };
}

/** Of several faults of a field its first one is shown. */
function judgeBy(schema: z.ZodType): Resolver<FieldValues> {
  return (values) => {
    const { success, error } = schema.safeParse(values);
    if (success) return { values, errors: {} };
    const faults = error.issues.map(({ path, message }) => [String(path[0]), { type: 'schema', message }]);
    return { values: {}, errors: Object.fromEntries(faults.reverse()) };
  };
}
