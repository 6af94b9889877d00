import { useSelector } from 'react-redux';
import { CellWrapper, IconProfile, ListItemBody } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { ListItemFrame } from '@/components/listItems/ListItemFrame';
import { ListItemTrail } from '@/components/listItems/ListItemTrail';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { breakAddress } from '@/utils/texts';
import { getDisplayName } from './profile/getDisplayName';

const openDetails = createLink(Routes.UserNavigator);

/** Shows whose settings these are, and leads to their details. */
export function ProfileWidget() {
  const t = useText('personalInfo');
  const profile = useSelector(selectors.user.getUserProfileInfo);
  // Until the profile has been fetched, the row only says where it leads.
  const name = getDisplayName(profile) || t('personalInfo');
  return (
    <CellWrapper>
      <ListItemFrame
        label={joinLabels(name, profile.email)}
        onPress={openDetails}
        testID="button_goToProfile"
      >
        <ListItemBody
          icon={IconProfile}
          iconColor="grey100"
          title={name}
          subtitle={breakAddress(profile.email)}
        />
        <ListItemTrail onPress={openDetails} />
      </ListItemFrame>
    </CellWrapper>
  );
}
