import { memo, useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { MarkupText, Spacer } from '@/components';
import { Picture, QuizWelcomeGraphic } from '@/components/images';
import { QuizQuestionTypes, QuizTypes, quizQuestionsWithNumberInput } from '@/constants/quiz';
import { Genders } from '@/constants/user';
import { selectors } from '@/core/selectors';
import { useAttention } from '@/hooks/useAttention';
import { locale, useText } from '@/locales';
import type { QuizQuestion } from '@/records/quiz';
import { isSmallHeight } from '@/theme/screen';
import { QuizMultiChoice } from './QuizMultiChoice';
import { QuizNumberInput } from './QuizNumberInput';
import { QuizSingleChoice } from './QuizSingleChoice';
import { QuizWorkoutDays } from './QuizWorkoutDays';

interface QuizQuestionItemProps {
  item: QuizQuestion;
  onNext: () => void;
  /** Whether it is the question that the person is at. */
  isFocused: boolean;
  /** Whether the on-screen keyboard is open. */
  isTyping?: boolean;
}

/** A question, and the options or fields that answer it. */
export const QuizQuestionItem = memo(function QuizQuestionItem({
  item,
  onNext,
  isFocused,
  isTyping = false,
}: QuizQuestionItemProps) {
  const t = useText();
  const isEdit = useSelector(selectors.quiz.getQuizType) === QuizTypes.WORKOUT_DAYS;
  const gender = useSelector(selectors.quiz.getAnswer('gender')) ?? Genders.FEMALE;
  const { title, explanation, hint } = findTexts(item, isEdit, String(gender));
  const isCentred = isEdit || item.isWelcomeQuestion;

  const needsKeyboard = quizQuestionsWithNumberInput.includes(item.key);
  const heading = useAttention(isFocused && !needsKeyboard);
  useEffect(() => {
    if (isFocused && !needsKeyboard) Keyboard.dismiss();
  }, [isFocused, needsKeyboard]);
  // On a low screen the keyboard leaves room for the question and its field alone.
  const hasRoom = !(isSmallHeight && needsKeyboard && isTyping);
  const gap = hasRoom ? 32 : 16;

  return (
    <>
      {item.isWelcomeQuestion && <Picture image={QuizWelcomeGraphic} style={styles.welcome} />}
      <MarkupText
        ref={heading}
        textKey={title}
        elements={titleElements}
        type={item.isWelcomeQuestion ? welcomeType : 'title_S'}
        center={isCentred}
        role="heading"
        aria-level={1}
      />
      {explanation && hasRoom && (
        <>
          <Spacer h={8} />
          <MarkupText textKey={explanation} elements={noElements} colorKey="grey75" center={isCentred} />
        </>
      )}
      {hint && (
        <>
          <Spacer h={8} />
          <MarkupText
            textKey={hint}
            elements={hintElements}
            type="text_S"
            colorKey="grey50"
            center={isEdit}
          />
        </>
      )}
      <Spacer h={gap} />
      <Answer item={item} onNext={onNext} isFocused={isFocused} label={t.dynamic(title)} gap={gap} />
    </>
  );
});

function findTexts(
  { key, question, selectionLabel, isWelcomeQuestion }: QuizQuestion,
  isEdit: boolean,
  gender: string,
) {
  if (isEdit) return { title: 'workoutsFullPlan:changeWorkoutDays', hint: 'quiz:pick2To4' };
  const hint = selectionLabel && `quiz:${selectionLabel}`;
  if (isWelcomeQuestion) {
    return { title: 'quiz:welcomeToTheTarvo', explanation: 'quiz:completeOurQuiz', hint };
  }
  const explanation = `quiz:explanation_${key}`;
  return {
    title: `quiz:${question}_${gender}`,
    explanation: locale.exists(explanation) ? explanation : undefined,
    hint,
  };
}

interface AnswerProps extends QuizQuestionItemProps {
  /** The question, for people who don't see that it stands above. */
  label: string;
  /** Between the parts of the page. */
  gap: number;
}

function Answer({ item, onNext, isFocused, label, gap }: AnswerProps) {
  const { key, type, options_text } = item;
  switch (type) {
    case QuizQuestionTypes.SingleChoice:
    case QuizQuestionTypes.GraphicSingleChoice:
      return (
        <QuizSingleChoice options_text={options_text} answerKey={key} onNext={onNext} isFocused={isFocused} />
      );
    case QuizQuestionTypes.MultipleAnswers:
    case QuizQuestionTypes.MultipleOrAll:
    case QuizQuestionTypes.MultipleOrNone:
      return <QuizMultiChoice options_text={options_text} answerKey={key} isFocused={isFocused} />;
    case QuizQuestionTypes.NumberInput:
    case QuizQuestionTypes.WeightTarget:
      return (
        <QuizNumberInput
          type={type}
          answerKey={key}
          isFocused={isFocused}
          onNext={onNext}
          label={label}
          gap={gap}
        />
      );
    case QuizQuestionTypes.WorkoutDays:
      return <QuizWorkoutDays options_text={options_text} answerKey={key} isFocused={isFocused} />;
    default:
      return null;
  }
}

const welcomeType = isSmallHeight ? 'title_M' : 'title_L';
const titleElements = { span: { colorKey: 'primary75' } } as const;
const hintElements = { b: { type: 'text_S_Em' } } as const;
const noElements = {};

const styles = StyleSheet.create({
  // The answers below it stay in sight.
  welcome: {
    width: isSmallHeight ? '70%' : '100%',
    alignSelf: 'center',
    marginBottom: isSmallHeight ? 16 : 24,
  },
});
