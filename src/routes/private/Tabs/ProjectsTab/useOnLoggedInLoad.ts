import {followLinks} from '@/controllers/DeepLinks/followLinks';
import {CompanyController} from '@/model/controllers/CompanyController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useOnShake} from '@/src/app/Components/screens/useOnShake';
import {rootStore} from '@/stores/rootStore';

/** Runs once each time the tabs open for a signed-in member. */
export function useOnLoggedInLoad() {
  useOnShake();
  useOnMount(() => {
    void CompanyController.fetchCompanyOnLoad();
    rootStore.loginStore.isLoggedIn = true;
    return followLinks(true);
  });
}
