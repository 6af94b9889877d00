import { useIsMutating } from '@tanstack/react-query';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import {
  Button,
  ButtonTypes,
  CellWrapper,
  HandledScrollView,
  IconCheck,
  ListItemBody,
  MenuListItem,
  MissingCard,
  RegularHeader,
  Spacer,
  TDLFooter,
} from '@/components';
import { ListItemFrame } from '@/components/listItems/ListItemFrame';
import type { PickedProfileData, UserProfileDataTypes } from '@/constants/user';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { hasUnsentWork } from '@/features/account/hasUnsentWork';
import { useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { BottomModal, BottomModalSpecialContentTypes, BottomModalTypes } from '@/overlays/BottomModal';
import { Dialog, type DialogHandle } from '@/overlays/Dialog';
import { BeneathDialogs } from '@/overlays/ModalLayer';
import { breakAddress } from '@/utils/texts';
import { ExplainedCard } from '../ExplainedCard';
import { createProfileData } from './createProfileData';
import { personalDataKey } from './usePersonalData';

/** The person's details, which they can change, and the buttons to delete the account and to sign out. */
export function MyDetailsView() {
  const t = useText('personalInfo');
  const dispatch = useDispatch();
  const scrollValue = useSharedValue(0);
  const logOutDialog = useRef<DialogHandle>(null);
  const profile = useSelector(selectors.user.getFormattedUserProfileInfo);
  const hasProfile = useSelector(selectors.user.getCode) !== undefined;
  const isProfileDue = useSelector(selectors.ui.getOnSync.userRefresh).loading;
  const isSaving = useIsMutating({ mutationKey: personalDataKey }) > 0;
  const losesWork = useSelector(hasUnsentWork);

  const logOutContent = {
    bodyKey: losesWork
      ? `${t('doYouReallyWantToLogOut')} ${t('waitingDataWillBeLost')}`
      : 'personalInfo:doYouReallyWantToLogOut',
    actionLabelKey: 'common:yes',
    closeLabelKey: 'common:no',
  };

  return (
    <>
      <BeneathDialogs>
        <RegularHeader
          title={t('personalInfo')}
          scrollValue={scrollValue}
          isLoading={isSaving || (isProfileDue && !hasProfile)}
        />
        <HandledScrollView scrollValue={scrollValue}>
          {hasProfile ? (
            <>
              <ExplainedCard explanation={t('ifYouWantToChange')}>
                <ListItemFrame label={t('email')} testID="button_email">
                  <ListItemBody title={t('email')} subtitle={breakAddress(profile.email)} />
                </ListItemFrame>
              </ExplainedCard>
              <ExplainedCard>
                <CellWrapper
                  withoutBackground
                  data={createProfileData(profile)}
                  keyExtractor={({ type }) => type}
                  renderCell={({ type, sublabel }) => (
                    <MenuListItem
                      title={t(type)}
                      trail={sublabel}
                      withChevron={type === 'name'}
                      onPress={changes[type]}
                      testID={`button_${type}`}
                    />
                  )}
                />
              </ExplainedCard>
            </>
          ) : (
            <View style={styles.missing}>
              <MissingCard
                text="unexpected_info"
                isLoading={isProfileDue}
                onRetry={() => dispatch(actions.user.refreshUser())}
              />
            </View>
          )}
          <ExplainedCard explanation={t('requestPermanentClosure')}>
            <MenuListItem
              title={t('deleteAccount')}
              titleColor="red100"
              onPress={openDeletion}
              testID="button_deleteAccount"
            />
          </ExplainedCard>
          <Spacer h={24} />
        </HandledScrollView>
        <TDLFooter>
          <Button
            type={ButtonTypes.SECONDARY}
            label={t('logOut')}
            onPress={() => logOutDialog.current?.open()}
            testID="button_logOut"
          />
        </TDLFooter>
      </BeneathDialogs>
      <Dialog
        ref={logOutDialog}
        content={logOutContent}
        onPress={actions.session.logOut()}
        closeOnPrimaryPress
      />
    </>
  );
}

const openDeletion = createLink(Routes.DeleteAccount);

const openPicker = (type: PickedProfileData) => () =>
  BottomModal.open({
    type: BottomModalTypes.PLAIN,
    header: `personalInfo:${type}`,
    headerIcon: IconCheck,
    headerIconColor: 'primary75',
    specialTopContentType: BottomModalSpecialContentTypes.PERSONAL_INFORMATION_PICKER,
    specialContentProps: { type },
  });

/** What a press on a row opens. The gender can't be changed. */
const changes: { readonly [type in UserProfileDataTypes]?: () => void } = {
  name: createLink(Routes.ChangeName),
  age: openPicker('age'),
  height: openPicker('height'),
  weight: openPicker('weight'),
  target_weight: openPicker('target_weight'),
};

const styles = StyleSheet.create({
  /**
   * About as high as the details. Otherwise "Delete account" would stand in their place while they are fetched, and
   * somebody might press it.
   */
  missing: { minHeight: 280 },
});
