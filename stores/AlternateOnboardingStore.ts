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
  /** 1: intent, 2: industry, 3: how the member heard about the app, 4: name of the business, 5: account. */
  step: number;
  intentData?: Record<string, unknown>;
  industry?: {type: string; displayName: string};
  hdyhau?: Record<string, unknown>;
  companyName: string;
  email: string;
  fullName: string;
  /** Only kept in memory, and only sent with the request that creates the account. */
  password: string;
  fullStory: boolean;
  isCreatingUser: boolean;
  /** 1: brand color, 2: logo, 3: services, 4: test file. */
  sendTestFlowStep: number;
  /** The initial gray means that the member hasn't chosen a color. */
  brandColor: string;
  brandLogo?: Photo;
  /** The services that the server suggests for each industry. */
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

  /** Keeps the services, so that a member who starts again doesn't have to enter them a second time. */
  dispose() {
    const {companyServices, invoiceServices} = this.alternateOnboardingData;
    reset(this);
    this.setAlternateOnboardingData({companyServices, invoiceServices});
  }
}
