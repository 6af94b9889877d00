import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import {
  Button,
  IconClose,
  IconWarning,
  KeyboardAwareTDLFooter,
  PaginatedContainer,
  type PaginatedPageProps,
  RegularHeader,
  useNovelty,
} from '@/components';
import { QuizTypes, quizTypesWithoutButton } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useKeyboard } from '@/hooks/useKeyboard';
import { useText } from '@/locales';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { BottomModal } from '@/overlays/BottomModal';
import type { QuizQuestion } from '@/records/quiz';
import { isSmallHeight, navigationBarHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { QuizHeader } from './QuizHeader';
import { QuizQuestionItem } from './QuizQuestionItem';
import { selectIsSending } from './selectIsSending';

/**
 * So many pages before and after the current one are drawn, so that the next one is ready to slide in. A jump over more
 * pages has no slide.
 */
const pagesAround = 2;

/** Every questionnaire of the app, one question a page. */
export function QuizView() {
  const t = useText();
  const dispatch = useDispatch();
  const type = useSelector(selectors.quiz.getQuizType);
  const questions = useSelector(selectors.quiz.getQuestions);
  const currentStep = useSelector(selectors.quiz.getCurrentStep);
  const isJustShown = useNovelty(currentStep);
  const isSending = useSelector(selectIsSending);
  const [isTyping] = useKeyboard();
  const scrollValue = useSharedValue(0);
  const isGeneral = type === QuizTypes.GENERAL;
  const isEdit = type === QuizTypes.WORKOUT_DAYS;

  const goToNext = useCallback(() => void dispatch(actions.quiz.goToNext(isGeneral)), [dispatch, isGeneral]);
  const goToPrevious = useCallback(
    () => void dispatch(actions.quiz.goToPrevious(isGeneral)),
    [dispatch, isGeneral],
  );
  useBackHandler(Routes.Quiz, goToPrevious);
  useEffect(() => {
    if (isGeneral) fetchNextScreens();
  }, [isGeneral]);

  const question = questions[currentStep];
  const hasButton = question && !quizTypesWithoutButton.includes(question.type);
  // If it were collapsable, phones would put the page together anew as soon as it can be touched, and close the keyboard.
  return (
    <View collapsable={false} style={[styles.screen, (isJustShown || isSending) && styles.untouchable]}>
      {isEdit ? (
        <RegularHeader
          withBackIcon={false}
          rightIcon={IconClose}
          rightName={t('close')}
          disabled={isSending}
          scrollValue={scrollValue}
        />
      ) : (
        <QuizHeader goToPrevious={goToPrevious} scrollValue={scrollValue} showsWaiting={!hasButton} />
      )}
      <View style={styles.content}>
        <PaginatedContainer currentIndex={currentStep} scrollValue={scrollValue}>
          {questions.map(
            (item, index) =>
              Math.abs(index - currentStep) <= pagesAround && (
                <Page key={item.key} item={item} onNext={goToNext} isTyping={isTyping} />
              ),
          )}
        </PaginatedContainer>
        {hasButton && (
          <Footer isEdit={isEdit} isLast={currentStep === questions.length - 1} onNext={goToNext} />
        )}
      </View>
    </View>
  );
}

/**
 * Loads the next two screens ahead. From these screens there is no way back to the questions, but while a browser is
 * still loading one of them, its Back button would lead there. Without internet, they are loaded when they open.
 */
function fetchNextScreens() {
  const files = [import('../CalculatingView'), import('../summary/SummaryView')];
  for (const file of files) file.catch(() => {});
}

interface PageProps extends PaginatedPageProps {
  item: QuizQuestion;
  onNext: () => void;
  isTyping: boolean;
}

const Page = ({ focused = false, ...props }: PageProps) => (
  <View style={[styles.page, quizTypesWithoutButton.includes(props.item.type) && styles.withoutFooter]}>
    <QuizQuestionItem {...props} isFocused={focused} />
  </View>
);

interface FooterProps {
  isEdit: boolean;
  isLast: boolean;
  onNext: () => void;
}

function Footer({ isEdit, isLast, onNext }: FooterProps) {
  const t = useText();
  const isValid = useSelector(selectors.quiz.getIsCurrentValid);
  const isSending = useSelector(selectIsSending);
  const label = isLast ? 'common:finish' : 'common:next';
  return (
    <KeyboardAwareTDLFooter>
      <Button
        label={t(isEdit ? 'postRun:save' : label)}
        onPress={isEdit ? () => warnOfLostProgress(onNext) : onNext}
        disabled={!isValid}
        isLoading={isSending}
        testID="button_quizNext"
      />
    </KeyboardAwareTDLFooter>
  );
}

const warnOfLostProgress = (onNext: () => void) =>
  BottomModal.open({
    icon: IconWarning,
    iconColor: 'primary75',
    title: 'settings:changeWorkoutDays',
    body: 'settings:changeWorkoutDaysExplanation',
    buttonLabel: 'settings:leaveAsIs',
    secondaryButtonLabel: 'settings:changeAnyway',
    closeOnSecondary: true,
    secondaryButtonCallbackOrActions: onNext,
  });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  untouchable: { pointerEvents: 'none' },
  content: { flex: 1 },
  page: { paddingHorizontal: 16, paddingTop: isSmallHeight ? 16 : 24, paddingBottom: 32 },
  withoutFooter: { paddingBottom: 32 + navigationBarHeight },
});
