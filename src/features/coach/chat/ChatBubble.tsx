import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Text } from '@/components';
import { ChatCoachAvatar, Picture } from '@/components/images';
import { ChatSenderTypes } from '@/constants/knowledge';
import { theme } from '@/theme/theme';
import type { ChatBubbleItem } from './createChatBubble';
import { TypingBubble } from './TypingBubble';

export const ChatBubble = memo(function ChatBubble({
  id,
  sender,
  isFirstInSequence,
  message,
}: ChatBubbleItem) {
  const isCoach = sender === ChatSenderTypes.COACH;
  return (
    <View
      testID={`bubble_${sender}`}
      style={[styles.row, isFirstInSequence && styles.first, !isCoach && styles.ownRow]}
    >
      {isCoach && (
        <View style={styles.avatar}>{isFirstInSequence && <Picture image={ChatCoachAvatar} />}</View>
      )}
      {message === undefined ? (
        <TypingBubble />
      ) : (
        // A row that scrolls into view takes the place of another.
        <Animated.View key={id} style={[styles.bubble, !isCoach && styles.own, entrance.bubble]}>
          <Text type="label_M" colorKey={isCoach ? 'grey100' : 'grey0'} selectable>
            {message}
          </Text>
        </Animated.View>
      )}
    </View>
  );
});

const entrance = css.create({
  bubble: { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 600 },
});

const { grey0, primary75 } = theme.colors;
const AVATAR_SIZE = 48;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginTop: 8 },
  first: { marginTop: 16 },
  ownRow: { justifyContent: 'flex-end', marginLeft: AVATAR_SIZE + 8 },
  /** Its room stays, so that all lines of the coach begin at the same place. */
  avatar: { width: AVATAR_SIZE },
  bubble: { flexShrink: 1, padding: 16, borderRadius: 12, backgroundColor: grey0 },
  own: { backgroundColor: primary75 },
});
