/*
 * Wraps SmartTimeBox in a lightbox that reports its own analytics screen and page. The smart date
 * in the props is the starting value, an answer goes out through onSubmit, and closing goes
 * through the base class's _dismiss.
 */
import type {SmartDate} from '@/controllers/ClassicFiles/paymentRules';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';
import {payableNames} from '../payableNames';
import {SmartTimeBox} from './SmartTimeBox';

type SmartTimeProps = LightboxProps & {
  data: LightboxProps['data'] & {type: string; smartDate: SmartDate; onSubmit(smartDate: SmartDate): void};
};

/** Asks how long before or after another day a payment is due. */
export class SmartTime extends BaseLightbox<SmartTimeProps> {
  componentDidMount() {
    // The base class has its own mount step, which this override would otherwise replace.
    super.componentDidMount();
    QNAnalyticsController.startScreen(`${payableNames(this.props.data).title} Smart Time Screen`);
  }

  _getAnalyticsPage() {
    return payableNames(this.props.data).pages._SMART_DATE;
  }

  _innerRender() {
    const {smartDate, onSubmit} = this.props.data;
    return <SmartTimeBox start={smartDate} onSubmit={onSubmit} onClose={this._dismiss} />;
  }
}
