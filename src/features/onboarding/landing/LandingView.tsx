import { type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  Button,
  ButtonTypes,
  KeyboardRoom,
  MarkupText,
  PressableVibration,
  TDLTextInput,
  Text,
  useBottomBar,
} from '@/components';
import { LandingGraphic, Picture } from '@/components/images';
import { config, ENV, Environments } from '@/config/config';
import { TarvoAlertTypes } from '@/constants/alerts';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { staysInField } from '@/hooks/staysInField';
import { useKeyboard } from '@/hooks/useKeyboard';
import { locale, useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { BeneathDialogs } from '@/overlays/ModalLayer';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { createLoginSchema } from '@/utils/formSchemas';
import { subLocale } from '@/utils/urls';
import { LandingLogo } from './LandingLogo';
import { LanguagesSheet } from './LanguagesSheet';

/**
 * The first screen. Somebody whose e-mail address is known is asked for a code next, and all others get the
 * questionnaire.
 */
export function LandingView() {
  const t = useText('landing');
  const dispatch = useDispatch();
  const [typed, setTyped] = useState<string>();
  const { email: lastEmail } = useSelector(selectors.user.getLead);
  const text = typed ?? lastEmail ?? '';
  const [isFocused, setFocused] = useState(false);
  const field = useRef<TextInput>(null);
  const sheet = useLanguagesSheet(field);
  const isSigningIn = useSelector(selectors.ui.getOnSync.session).loading;
  const isOpeningQuiz = useSelector(selectors.ui.getOnSync.quiz).loading;
  const isBusy = isSigningIn || isOpeningQuiz;
  const email = text ? createLoginSchema().safeParse({ email: text }).data?.email : undefined;
  useBackHandler(Routes.Landing);
  const handleBottomLayout = useBottomBar();

  const goOnWith = (start: typeof actions.session.initAuth | typeof actions.session.initFastAuth) => () => {
    if (email) dispatch(start(email));
    else field.current?.blur();
  };
  const forgetTrouble = () => dispatch(actions.ui.removeAlertWithType(TarvoAlertTypes.LOGIN));
  const handleFocus = () => {
    setFocused(true);
    forgetTrouble();
  };

  return (
    <View style={styles.screen}>
      <BeneathDialogs>
        <KeyboardRoom style={styles.page}>
          <View style={styles.scene}>
            <Picture
              image={LandingGraphic}
              style={isSmallHeight ? styles.fittingPicture : styles.widePicture}
            />
            <LandingLogo showing={!isFocused} />
          </View>
          <View onLayout={handleBottomLayout}>
            <Message />
            <View style={styles.form}>
              <TDLTextInput
                ref={field}
                value={text}
                onChangeText={setTyped}
                placeholder={t('whatsYourEmail')}
                disabled={isBusy}
                onFocus={handleFocus}
                onBlur={() => setFocused(false)}
                onPressIn={forgetTrouble}
                onSubmitEditing={goOnWith(actions.session.initAuth)}
                blurOnSubmit={false}
                keyboardType="email-address"
                autoCapitalize="none"
                autoComplete="email"
                textContentType="emailAddress"
                testID="input_emailField"
              />
              <View style={styles.buttons}>
                <Button
                  flex={1}
                  label={t('common:continue')}
                  disabled={!email}
                  isLoading={isBusy}
                  onPress={goOnWith(actions.session.initAuth)}
                  testID="button_continue"
                />
                {ENV !== Environments.PRODUCTION && (
                  <Button
                    flex={1}
                    type={ButtonTypes.SECONDARY}
                    label="Fast continue"
                    disabled={!email}
                    isLoading={isBusy}
                    onPress={goOnWith(actions.session.initFastAuth)}
                    testID="button_fastContinue"
                  />
                )}
              </View>
              <Terms />
            </View>
          </View>
        </KeyboardRoom>
        <LanguageButton {...(isFocused && staysInField)} onPress={() => !isBusy && sheet.open()} />
      </BeneathDialogs>
      <LanguagesSheet
        showing={sheet.isRequested}
        onChangeLanguage={(language) => dispatch(actions.app.changeLanguage(language))}
        onHidden={sheet.handleHidden}
      />
    </View>
  );
}

/** What the app promises. If the sign-in has failed, a link to the support instead. */
function Message() {
  const t = useText('landing');
  const dispatch = useDispatch();
  const isInTrouble = Boolean(useSelector(selectors.ui.getAlertByType(TarvoAlertTypes.LOGIN)));
  if (!isInTrouble) {
    return (
      <View style={styles.message}>
        <Text center role="heading" aria-level={1}>
          {t('theEasiestToFollowRunningPlan')}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.message}>
      <Text center role="heading" aria-level={1}>
        {t('havingTrouble')}
      </Text>
      <Button
        type={ButtonTypes.FRAMELESS}
        label={t('support')}
        onPress={() => dispatch(actions.app.openEmail(config.SUPPORT_EMAIL, t('trouble')))}
        testID="button_contactSupport"
      />
    </View>
  );
}

/** What people agree to, with links to both documents. Only the builds with a web site have them. */
function Terms() {
  const dispatch = useDispatch();
  const [isTyping] = useKeyboard();
  const linkTo = (page: string) => ({
    underlined: true,
    onPress: () => dispatch(actions.network.openBrowser(subLocale(page, locale.language))),
  });
  // On a small phone with its keyboard, this would push the field out of sight.
  const hasRoom = !(isSmallHeight && isTyping);
  return (
    config.PRIVACY_POLICY &&
    hasRoom && (
      <MarkupText
        type="label_M"
        colorKey="grey75"
        center
        textKey="registerView:loginTermsAndConditionsDisclaimer"
        elements={{ a_terms: linkTo(config.TERMS_AND_CONDITIONS), a_privacy: linkTo(config.PRIVACY_POLICY) }}
      />
    )
  );
}

function LanguageButton(props: { onPress: () => void }) {
  const t = useText('settings');
  const language = Object.values(languages).find(({ id }) => id === locale.language) ?? languages.en;
  return (
    <PressableVibration
      {...props}
      aria-label={`${t('language')}: ${language.title}`}
      testID="button_languageSelect"
      hitSlop={theme.hitSlop}
      style={styles.language}
    >
      <Picture image={language.Flag} style={styles.flag} />
    </PressableVibration>
  );
}

/** Closes the keyboard while the sheet is open. If the keyboard was there before, it comes back afterwards. */
function useLanguagesSheet(field: RefObject<TextInput | null>) {
  const [isRequested, setRequested] = useState(false);
  const hadFocus = useRef(false);
  useEffect(() => {
    if (!isRequested && hadFocus.current) field.current?.focus();
  }, [isRequested, field]);
  return {
    isRequested,
    open() {
      hadFocus.current = Boolean(field.current?.isFocused());
      field.current?.blur();
      setRequested(true);
    },
    handleHidden: () => setRequested(false),
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.background },
  page: { flex: 1 },
  scene: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  widePicture: { width: '130%', marginLeft: '-15%' },
  fittingPicture: { width: '100%' },
  message: {
    minHeight: isSmallHeight ? 96 : 108,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingBottom: 8,
    gap: 8,
  },
  form: { paddingHorizontal: 16, paddingBottom: theme.footer, gap: 16 },
  buttons: { flexDirection: 'row', gap: 8 },
  language: {
    position: 'absolute',
    top: theme.headers.inner + (isSmallHeight ? 0 : 8),
    right: 16,
  },
  flag: { width: 36, borderRadius: 4 },
});
