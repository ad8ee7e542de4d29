/*
 * Supplies NavBarCompanies with its title and tap handler. The title is the connected company's
 * name, or else the one in the notifications store, which is filled on mounting and updated when
 * the member switches companies. A tap is recorded and then opens the choice of companies.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {CompanyViewController} from '@/controllers/Company/CompanyViewController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

export function useNavBarCompaniesViewController() {
  const {notificationsStore, userStore} = rootStore;

  useOnMount(() => {
    notificationsStore.setNotificationsTabData({title: userStore.userCompanyName ?? ''});
    const subscription = AppEventBus.instance.addListener(EVENT.COMPANY._SWITCH, ({companyId}: {companyId: string}) => {
      // A company that isn't among the member's own leaves the title as it was; one without a name
      // gives “Notifications”.
      const company = UserController.getConnectedUserEnt()?.companies?.find(({id}) => id === companyId);
      if (company) notificationsStore.setNotificationsTabData({title: company.name || 'Notifications'});
    });
    return () => subscription.remove();
  });

  // An empty company name counts as missing because of ||, so the store's title is used then too.
  return {
    title: CompanyController.getConnectedCompanyName() || notificationsStore.notificationsTabData.title,
    onPress() {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'open select company', {
        page: 'notifications_tab',
        source: 'title',
      });
      void CompanyViewController.showSelectCompanyActionSheet();
    },
  };
}
