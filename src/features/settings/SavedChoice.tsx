import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { CellWrapper, ControlListItem, ControlListItemTypes, RegularHeader } from '@/components';
import { selectors } from '@/core/selectors';
import type { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { ExplainedCard } from './ExplainedCard';

interface SavedChoiceProps<Id extends string> {
  route: Routes;
  title: string;
  /** Part of the test ids of the rows. */
  name: string;
  choices: readonly { id: Id; title: string }[];
  chosen: Id;
  onChoose: (id: Id) => void;
  explanation?: string;
}

/**
 * A list of options, such as the languages, of which one is chosen. The choice is saved in the account, and the screen
 * can't be left until that is done.
 */
export function SavedChoice<Id extends string>({
  route,
  title,
  name,
  choices,
  chosen,
  onChoose,
  explanation,
}: SavedChoiceProps<Id>) {
  const { loading: isBusy, metadata } = useSelector(selectors.ui.getOnSync.app);
  const saving = isBusy ? choices.find(({ id }) => id === metadata.id) : undefined;
  useBackHandler(route, undefined, !saving);
  return (
    <>
      <RegularHeader title={title} disabled={isBusy} />
      <ExplainedCard explanation={explanation}>
        <View role="radiogroup" aria-label={title}>
          <CellWrapper
            withoutBackground
            data={choices}
            keyExtractor={({ id }) => id}
            renderCell={(choice) => (
              <ControlListItem
                type={ControlListItemTypes.RADIO}
                title={choice.title}
                isActive={choice.id === chosen}
                isLoading={choice === saving}
                isDisabled={isBusy && choice !== saving}
                onPress={() => !isBusy && onChoose(choice.id)}
                testID={`button_${name}_${choice.id}`}
              />
            )}
          />
        </View>
      </ExplainedCard>
    </>
  );
}
