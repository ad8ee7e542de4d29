import {getGonConfig} from '@/core/getGonConfig';
import {Log} from '@/core/Log';
import {withInstance} from '@/core/withInstance';
import {rootStore} from '@/stores/rootStore';

const INVOICED_AT_FIRST = 2;

const store = rootStore.alternateOnboardingStore;

/** What the first steps of a new member are filled with. */
export const AlternateOnboardingController = withInstance({
  /** What the service suggests to each trade to sell. After a failure, what was known holds. */
  async getCompanyServiceList() {
    try {
      const {company_type_to_service_list: companyTypeServiceList} = await getGonConfig();
      if (companyTypeServiceList) store.setAlternateOnboardingData({companyTypeServiceList});
    } catch (error) {
      Log.log('getCompanyServiceList error', error);
    }
  },

  setCompanyServicesByIndustry() {
    const {companyTypeServiceList: services, industry} = store.alternateOnboardingData;
    const suggested = services[industry?.type ?? ''] ?? services.other;
    if (!suggested) throw new Error('no services are known');
    const companyServices = suggested.map(({name}) => ({displayName: name, price: ''}));
    store.setAlternateOnboardingData({
      companyServices,
      invoiceServices: companyServices.slice(0, INVOICED_AT_FIRST),
    });
  },
});
