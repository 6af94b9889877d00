import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  Button,
  ButtonTypes,
  HandledScrollView,
  KeyboardRoom,
  MarkupText,
  REGULAR_HEADER_HEIGHT,
  RegularHeader,
  Text,
} from '@/components';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useAttention } from '@/hooks/useAttention';
import { useForm } from '@/hooks/useForm';
import { useKeyboard } from '@/hooks/useKeyboard';
import { useText } from '@/locales';
import { goBack } from '@/navigation/navigationService';
import type { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import { useIsCovered } from '@/overlays/ModalLayer';
import { backButton } from '@/platform/backButton';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { createOTPSchema } from '@/utils/formSchemas';
import { isRecent } from '@/utils/isRecent';
import { breakAddress } from '@/utils/texts';
import { CodeInput } from './CodeInput';

const codeLength = 6;

/** The code from the e-mail, which signs the person in as soon as it is complete. */
export function OTPView() {
  const t = useText('registerView');
  const lead = useSelector(selectors.user.getLead);
  // A link may open the screen without an address, as does a browser that loads the page again.
  const { email = lead.email ?? '', isRegistering = false } = useParams<typeof Routes.OTP>();
  const [hasReachedField, setReachedField] = useState(!isRegistering);
  const lastOrder = useLastOrder();
  useWayBack();

  return (
    <View style={styles.screen}>
      <RegularHeader title={t('verification')} isOverlay />
      <KeyboardRoom style={styles.page}>
        {/* A tap beside the controls closes the keyboard. */}
        <HandledScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <View style={styles.form}>
            <Greeting email={email} isRegistering={isRegistering} isWanted={!hasReachedField} />
            <CodeForm
              key={lastOrder}
              email={email}
              isRegistering={isRegistering}
              onFocus={() => setReachedField(true)}
            />
            <AnotherCode email={email} isRegistering={isRegistering} />
          </View>
        </HandledScrollView>
      </KeyboardRoom>
    </View>
  );
}

/**
 * When the last code was ordered. As the form's `key`, it empties the field for each new code, because the old one is
 * worthless. The order is forgotten at the sign-in; the field then keeps its code.
 */
function useLastOrder() {
  const order = useSelector(selectors.session.getCodeOrder)?.at;
  const [lastOrder, setLastOrder] = useState(order);
  if (order && order !== lastOrder) setLastOrder(order);
  return lastOrder;
}

interface Visitor {
  email: string;
  isRegistering: boolean;
}

function CodeForm({ email, isRegistering, onFocus }: Visitor & { onFocus: () => void }) {
  const t = useText('registerView');
  const dispatch = useDispatch();
  const isLoading = useSelector(selectors.ui.getOnSync.session).loading;
  const alert = useSelector(selectors.ui.getAlertByType(TarvoAlertTypes.OTP));

  const { values, isValid, handleChangeAndReset, handleSubmit } = useForm({
    initialValues: { otp: '' },
    validationSchema: createOTPSchema(),
    validateOnChange: false,
    onSubmit({ otp }) {
      Analytics.maybeLogCustomEvent(AnalyticsEvents.SIGN_IN_OTP_SUBMIT, { isRegistering });
      dispatch(actions.session.loginUser(otp, email, isRegistering));
      if (Platform.OS === 'android') Keyboard.dismiss();
    },
  });
  const handleCode = (code: string) => {
    handleChangeAndReset('otp')(code);
    if (code.length === codeLength) handleSubmit();
  };

  const isEmpty = values.otp === '';
  useEffect(() => {
    if (isEmpty) dispatch(actions.ui.removeAlertWithType(TarvoAlertTypes.OTP));
  }, [isEmpty, dispatch]);

  return (
    <>
      <CodeInput
        codeLength={codeLength}
        label={t('code')}
        onChangeText={handleCode}
        autoFocus={!isRegistering}
        onFocus={onFocus}
        disabled={isLoading}
        disclaimer={alert?.title}
        testID="input_codeField"
      />
      <Button
        label={t('verify')}
        disabled={isEmpty || !isValid}
        isLoading={isLoading}
        onPress={handleSubmit}
        testID="button_verifyCode"
      />
    </>
  );
}

interface GreetingProps extends Visitor {
  /**
   * Whether a screen reader goes to the heading. Not once the person has been in the code field: it would leave the
   * field.
   */
  isWanted: boolean;
}

function Greeting({ email, isRegistering, isWanted }: GreetingProps) {
  const t = useText('registerView');
  const isCovered = useIsCovered();
  // On a low screen the keyboard leaves room for the address, the field and both buttons.
  const [isTyping] = useKeyboard();
  const hasRoom = !(isSmallHeight && isTyping);
  const heading = useAttention(isWanted && !isCovered);
  return (
    <View style={styles.texts}>
      {hasRoom && (
        <Text ref={heading} type={isSmallHeight ? 'title_M' : 'title_L'} center role="heading" aria-level={2}>
          {t(isRegistering ? 'welcome' : 'welcomeBack')}
        </Text>
      )}
      <MarkupText
        textKey={email ? 'registerView:enterCodeSentTo' : 'registerView:toMakeSure'}
        values={{ email: breakAddress(email) }}
        elements={addressStyle}
        type={isSmallHeight ? 'text_S' : 'text_M'}
        colorKey="grey75"
        center
        numberOfLines={hasRoom ? undefined : 2}
      />
    </View>
  );
}

function AnotherCode({ email, isRegistering }: Visitor) {
  const t = useText('registerView');
  const dispatch = useDispatch();
  const resend = () => {
    Analytics.maybeLogCustomEvent(AnalyticsEvents.SIGN_IN_OTP_RESEND);
    dispatch(actions.session.initAuth(email, isRegistering, t('codeWasResent')));
  };
  return (
    <View style={styles.resend}>
      <Text type="text_S" colorKey="grey75" center>
        {t('didNotGetCode')}
      </Text>
      <Button
        type={ButtonTypes.FRAMELESS}
        textType="text_S_Em"
        label={t('resend')}
        onPress={resend}
        testID="button_resendCode"
      />
    </View>
  );
}

/**
 * Remembers that somebody has left this screen, for instance to correct their address. After a restart, the app then
 * doesn't lead them back to the code. Within a minute of the order, they may only have gone to their mail, and the code
 * there still counts. Later, their mail may not have come, so the next "Continue" sends another code.
 */
function useWayBack() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const orderedAt = useSelector(selectors.session.getCodeOrder)?.at;
  useFocusEffect(useCallback(() => backButton.onPress(leave), []));
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        dispatch(actions.quiz.setCourse('left'));
        if (!isRecent(orderedAt, 60_000)) dispatch(actions.session.setCodeOrder(undefined));
      }),
    [navigation, dispatch, orderedAt],
  );
}

/** To the address. A browser's own way back would lead a new person through the questionnaire that has ended. */
function leave() {
  goBack();
  return true;
}

const addressStyle = { b: { type: isSmallHeight ? 'text_S_Em' : 'text_M_Em' } } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingTop: REGULAR_HEADER_HEIGHT,
    paddingBottom: theme.footer,
  },
  form: { paddingHorizontal: 16, gap: isSmallHeight ? 12 : 16 },
  texts: { gap: isSmallHeight ? 4 : 8, marginBottom: isSmallHeight ? 0 : 16 },
  resend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', gap: 8 },
});
