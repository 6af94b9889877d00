import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Text } from '@/components';
import { ChatCoachAvatar, Picture } from '@/components/images';
import { ChatSenderTypes } from '@/constants/knowledge';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import type { ChatBubbleItem } from './createChatBubble';
import { TypingBubble } from './TypingBubble';

interface ChatBubbleProps extends ChatBubbleItem {
  /** Whether this is the newest message, which fades in. */
  isLatest: boolean;
}

export const ChatBubble = memo(function ChatBubble({
  id,
  sender,
  isFirstInSequence,
  message,
  isLatest,
}: ChatBubbleProps) {
  const t = useText('tabs');
  const isCoach = sender === ChatSenderTypes.COACH;
  return (
    <View
      testID={`bubble_${sender}`}
      style={[styles.row, isFirstInSequence && styles.first, !isCoach && styles.ownRow]}
    >
      {isCoach && (
        <View style={styles.avatar}>
          {isFirstInSequence && <Picture image={ChatCoachAvatar} label={t('CoachTab')} />}
        </View>
      )}
      {message === undefined ? (
        <TypingBubble />
      ) : (
        <Entrance key={id} fades={isLatest}>
          <Text
            type="label_M"
            colorKey={isCoach ? 'grey100' : 'grey0'}
            selectable
            style={[styles.bubble, !isCoach && styles.own]}
          >
            {message}
          </Text>
        </Entrance>
      )}
    </View>
  );
});

/** Only the newest message fades in. When somebody scrolls back, the older ones are there at once. */
function Entrance({ fades, children }: { fades: boolean; children: ReactNode }) {
  const [style] = useState(fades && entrance.fade);
  return <Animated.View style={[styles.room, style]}>{children}</Animated.View>;
}

const entrance = css.create({
  fade: { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 600 },
});

const { foreground, primary75 } = theme.colors;
const avatarSize = 48;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginTop: 8 },
  first: { marginTop: 16 },
  ownRow: { justifyContent: 'flex-end', marginLeft: avatarSize + 8 },
  /**
   * This space also stays free where there is no picture, so that all messages of the coach begin at the same place.
   */
  avatar: { width: avatarSize },
  room: { flexShrink: 1 },
  bubble: { padding: 16, borderRadius: 12, overflow: 'hidden', backgroundColor: foreground },
  own: { backgroundColor: primary75 },
});
