import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button, HandledScrollView, KeyboardAwareTDLFooter, RegularHeader, TDLTextInput } from '@/components';
import { selectors } from '@/core/selectors';
import { useFocusOnArrival } from '@/hooks/useFocusOnArrival';
import { useForm } from '@/hooks/useForm';
import { useText } from '@/locales';
import { goBackFrom } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { createUserNameSchema } from '@/utils/formSchemas';
import { getDisplayName } from './getDisplayName';
import { splitUserName } from './splitUserName';
import { usePersonalDataUpdate } from './usePersonalDataUpdate';

const longestName = 100;

export function ChangeNameView() {
  const t = useText('personalInfo');
  const profile = useSelector(selectors.user.getUserProfileInfo);
  const { updatePersonalData, isLoading } = usePersonalDataUpdate();
  const firstNameField = useFocusOnArrival();
  const [firstName = '', lastName = ''] = splitUserName(getDisplayName(profile));

  const { values, errors, handleChangeAndReset, handleSubmit } = useForm({
    initialValues: { firstName, lastName },
    validationSchema: createUserNameSchema(t),
    validateOnChange: false,
    onSubmit(names) {
      const name = joinNames(names.firstName, names.lastName);
      if (name === joinNames(...splitUserName(profile.name))) leave();
      else updatePersonalData({ name }, { onSuccess: leave });
    },
  });

  return (
    <View style={styles.screen}>
      <RegularHeader title={t('name')} />
      <HandledScrollView keyboardShouldPersistTaps="handled" style={styles.screen}>
        <View style={styles.fields}>
          <TDLTextInput
            ref={firstNameField}
            value={values.firstName}
            onChangeText={handleChangeAndReset('firstName')}
            placeholder={t('firstName')}
            disclaimer={errors.firstName}
            withClear
            maxLength={longestName}
            blurOnSubmit={false}
            autoComplete="given-name"
            testID="input_firstNameField"
          />
          <TDLTextInput
            value={values.lastName ?? ''}
            onChangeText={handleChangeAndReset('lastName')}
            placeholder={t('lastName')}
            withClear
            maxLength={longestName}
            blurOnSubmit={false}
            autoComplete="family-name"
            testID="input_lastNameField"
          />
        </View>
      </HandledScrollView>
      <KeyboardAwareTDLFooter>
        <Button
          label={t('save')}
          isLoading={isLoading}
          disabled={isLoading}
          onPress={handleSubmit}
          testID="button_save"
        />
      </KeyboardAwareTDLFooter>
    </View>
  );
}

const joinNames = (...names: string[]) => names.filter(Boolean).join(' ');
const leave = () => goBackFrom(Routes.ChangeName);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  fields: { gap: 16, padding: 16 },
});
