import {CompanyController} from '@/model/controllers/CompanyController';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {rootStore} from '@/stores/rootStore';

/** Runs once for every signed-in root. */
export const useOnLoggedInLoad = () =>
  useOnMount(() => {
    void CompanyController.fetchCompanyOnLoad();
    rootStore.loginStore.isLoggedIn = true;
  });
