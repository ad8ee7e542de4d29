import {makeAutoObservable, observableShallow} from 'mobx';
import {Colors} from '@/constants/Colors';
import type {StoreView} from '@/model/entities/base/StoreView';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import type {Photo} from '@/platform/photos/types';
import {reset} from './reset';

interface Service {
  displayName: string;
  price: string;
}

interface AlternateOnboardingData {
  /** 1 intent, 2 industry, 3 how the member heard of the service, 4 the business's name, 5 the account. */
  step: number;
  intentData?: Record<string, unknown>;
  industry?: {type: string; displayName: string};
  hdyhau?: Record<string, unknown>;
  companyName: string;
  email: string;
  fullName: string;
  /** Stays in memory and leaves it only with the request for the account. */
  password: string;
  fullStory: boolean;
  isCreatingUser: boolean;
  /** 1 brand colour, 2 logo, 3 services, 4 the test. */
  sendTestFlowStep: number;
  /** The first one stands for none chosen. */
  brandColor: string;
  brandLogo?: Photo;
  /** What the service suggests to each industry. */
  companyTypeServiceList: Record<string, readonly {name: string}[]>;
  companyServices: readonly Service[];
  invoiceServices: readonly Service[];
  onboardingTemplate?: {readonly _id: string};
  onboardingSmartFile?: StoreView<NonRealmFlow>;
}

const unanswered: AlternateOnboardingData = {
  step: 1,
  companyName: '',
  email: '',
  fullName: '',
  password: '',
  fullStory: false,
  isCreatingUser: false,
  sendTestFlowStep: 1,
  brandColor: Colors.GREY._THREE,
  companyTypeServiceList: {},
  companyServices: [],
  invoiceServices: [],
};

/** What a new member answers from the first question to the first test file. */
export class AlternateOnboardingStore {
  alternateOnboardingData = unanswered;

  constructor() {
    makeAutoObservable(this, {alternateOnboardingData: observableShallow});
  }

  setAlternateOnboardingData(changes: Partial<AlternateOnboardingData>) {
    Object.assign(this.alternateOnboardingData, changes);
  }

  goNext() {
    this.alternateOnboardingData.step += 1;
  }

  goBack() {
    this.alternateOnboardingData.step -= 1;
  }

  goNextSendTestFlow() {
    this.alternateOnboardingData.sendTestFlowStep += 1;
  }

  goBackSendTestFlow() {
    this.alternateOnboardingData.sendTestFlowStep -= 1;
  }

  updateInvoiceService(index: number, changes: Partial<Service>) {
    const data = this.alternateOnboardingData;
    data.invoiceServices = data.invoiceServices.map((service, at) =>
      at === index ? {...service, ...changes} : service,
    );
  }

  /** The services outlive it: a member who starts over need not enter them again. */
  dispose() {
    const {companyServices, invoiceServices} = this.alternateOnboardingData;
    reset(this);
    this.setAlternateOnboardingData({companyServices, invoiceServices});
  }
}
