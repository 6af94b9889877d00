import { View } from 'react-native';
import { BaseTrophy, BaseTrophySizes } from '@/features/streaks/trophies/BaseTrophy';
import { CapturableTrophy } from '@/features/streaks/trophies/CapturableTrophy';
import { Showcase, Specimen } from '../Showcase';

const medals = ['5k', '10k', 'perfect_week', 'first_run'];
const goals = [4, 6, 8, 10, 12, 20, 36, 48, 56, 64, 100, 1000];

export function TrophiesPage() {
  return (
    <Showcase title="Trophies">
      <Specimen label="Medals, which turn under the finger" inRow>
        {medals.map((type) => (
          <BaseTrophy key={type} type={type} />
        ))}
      </Specimen>
      <Specimen label="Streaks that have reached their goal" inRow>
        {goals.map((goal) => (
          <BaseTrophy key={goal} type="streak" goal={goal} />
        ))}
      </Specimen>
      <Specimen label="In a list" inRow>
        {goals.map((goal) => (
          <BaseTrophy key={goal} type="streak" goal={goal} size={BaseTrophySizes.SMALL} />
        ))}
      </Specimen>
      <Specimen label="The pictures that people share, as large as in a chat" inRow>
        {medals.map((type) => (
          <SharedPicture key={type} type={type} />
        ))}
        {goals.map((goal) => (
          <SharedPicture key={goal} type="streak" goal={goal} />
        ))}
      </Specimen>
    </Showcase>
  );
}

const SharedPicture = (trophy: { type: string; goal?: number }) => (
  <View>
    <CapturableTrophy {...trophy} shownSide={300} isSharing={false} onShared={() => {}} />
  </View>
);
