import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  Button,
  CellFrame,
  CellWrapper,
  ControlListItem,
  ControlListItemTypes,
  ExpandingContainer,
  KeyboardAwareTDLFooter,
  PaginatedContainer,
  type PaginatedContainerHandle,
  RegularHeader,
  TDLTextArea,
  Text,
  TextSelectInput,
} from '@/components';
import { ProblemFeatureList, ProblemSubjectList } from '@/constants/support';
import { selectors } from '@/core/selectors';
import { hasUnsentWork } from '@/features/account/hasUnsentWork';
import { useForm } from '@/hooks/useForm';
import { useText } from '@/locales';
import { goBack } from '@/navigation/navigationService';
import { BottomModal, BottomModalListItem, BottomModalTypes } from '@/overlays/BottomModal';
import { theme } from '@/theme/theme';
import { createProblemReportSchema } from '@/utils/formSchemas';
import { breakAddress } from '@/utils/texts';
import { RequestSent } from './RequestSent';
import { useReportProblem } from './useReportProblem';

/** A form for a report to support, and then a page that says that it was sent. */
export function ContactSupportView() {
  const t = useText('contactSupport');
  const email = useSelector(selectors.user.getUserEmail) ?? '';
  // The hint advises to reinstall the app, which would delete that work.
  const losesWork = useSelector(hasUnsentWork);
  const [isSent, setSent] = useState(false);
  const [sendReport, isSending] = useReportProblem(() => setSent(true));
  const pages = useRef<PaginatedContainerHandle>(null);
  const note = useRef<TextInput>(null);

  const { values, isValid, handleChangeAndReset, handleSubmit } = useForm({
    initialValues: { subject: '', feature: '', note: '' },
    validationSchema: createProblemReportSchema(t),
    validateOnMount: true,
    onSubmit({ feature = '', ...report }) {
      Keyboard.dismiss();
      const isAboutFeature = report.subject === ProblemSubjectList.APP_FEATURES;
      sendReport({ ...report, email, feature: isAboutFeature ? feature : null });
    },
  });
  const { subject, feature } = values;

  useEffect(() => {
    if (!subject) return;
    const timer = setTimeout(() => note.current?.focus(), sheetLeavingMs);
    return () => clearTimeout(timer);
  }, [subject]);

  // The keyboard takes its room only after the focus has come, on Android a frame after it has opened.
  useEffect(() => {
    const opened = Keyboard.addListener('keyboardDidShow', () =>
      requestAnimationFrame(() => pages.current?.scrollToEnd()),
    );
    return () => opened.remove();
  }, []);

  const chooseSubject = () => {
    Keyboard.dismiss();
    BottomModal.open({
      type: BottomModalTypes.PLAIN,
      header: 'contactSupport:selectSubject',
      options: Object.values(ProblemSubjectList).map((key) => ({ key, label: t(key) })),
      listItemType: BottomModalListItem.CONTROL,
      controlItemSelectedKey: subject,
      controlItemSelectCallback: handleChangeAndReset('subject'),
    });
  };

  return (
    <View style={styles.screen}>
      <RegularHeader title={isSent ? '' : t('contactUs')} withBackIcon={!isSent} />
      <PaginatedContainer ref={pages} currentIndex={isSent ? 1 : 0}>
        <View style={styles.form}>
          {email !== '' && (
            <View style={styles.address}>
              <Text type="label_M" colorKey="grey50">
                {t('yourEmail')}
              </Text>
              <Text>{breakAddress(email)}</Text>
            </View>
          )}
          <View>
            <View style={styles.question}>
              <Text type="text_M_Em">{t('chooseSubject')}</Text>
              <TextSelectInput
                selected={subject}
                placeholder={t('selectSubject')}
                onPress={chooseSubject}
                testID="button_selectSubject"
              />
            </View>
            <ExpandingContainer expanded={subject === ProblemSubjectList.APP_FEATURES}>
              <FeatureChoice chosen={feature} onChoose={handleChangeAndReset('feature')} />
            </ExpandingContainer>
          </View>
          {subject === ProblemSubjectList.NOT_WORKING && !losesWork && (
            <Text type="text_S" colorKey="grey75">
              {t('checkYourPhone')}
            </Text>
          )}
          <TDLTextArea
            ref={note}
            scrollRef={pages}
            value={values.note}
            onChangeText={handleChangeAndReset('note')}
            onFocus={() => pages.current?.scrollToEnd()}
            placeholder={t('provideDetails')}
            autoComplete="off"
            testID="input_provideDetails"
          />
        </View>
        <RequestSent />
      </PaginatedContainer>
      <KeyboardAwareTDLFooter>
        {isSent ? (
          <Button label={t('done')} onPress={goBack} testID="button_submit" />
        ) : (
          <Button
            label={t('submit')}
            disabled={!isValid}
            isLoading={isSending}
            onPress={handleSubmit}
            testID="button_submit"
          />
        )}
      </KeyboardAwareTDLFooter>
    </View>
  );
}

/**
 * Milliseconds until the sheet is gone. When it closes, it gives the focus back to the button that has opened it, so
 * the text field takes the focus only after that.
 */
const sheetLeavingMs = 300;

interface FeatureChoiceProps {
  chosen?: string;
  onChoose: (feature: string) => void;
}

function FeatureChoice({ chosen, onChoose }: FeatureChoiceProps) {
  const t = useText('contactSupport');
  return (
    <View role="radiogroup" aria-label={t('chooseFeature')} style={[styles.question, styles.nextQuestion]}>
      <Text type="text_M_Em">{t('chooseFeature')}</Text>
      <CellFrame noOverflow>
        <CellWrapper
          withoutBackground
          data={Object.values(ProblemFeatureList)}
          keyExtractor={(feature) => feature}
          renderCell={(feature) => (
            <ControlListItem
              type={ControlListItemTypes.RADIO}
              title={t(feature)}
              isActive={feature === chosen}
              onPress={(isActive) => onChoose(isActive ? '' : feature)}
              testID={`button_appFeature_${feature}`}
            />
          )}
        />
      </CellFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  form: { gap: 24, padding: 16 },
  address: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: theme.colors.grey10 },
  question: { gap: 12 },
  nextQuestion: { paddingTop: 24 },
});
