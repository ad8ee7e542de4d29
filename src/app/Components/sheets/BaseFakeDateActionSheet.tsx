import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventName, EventOf} from '@/core/AppEvents';
import {Log} from '@/core/Log';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';

interface MomentPickerProps extends LightboxProps {
  data: {
    /** Emitted with the selected date or time. */
    eventToEmit: EventOf<string> | EventOf<Date>;
    title?: string;
    value?: unknown;
    returnDefaultDate?: boolean;
    analyticsPage?: string;
    close?(): void;
  };
}

/** Closes together with the picker. If the member selects nothing, no event is emitted. */
export abstract class BaseFakeDateActionSheet extends BaseLightbox<MomentPickerProps> {
  abstract pick(): Promise<Date | undefined>;

  /** Converts the selected date or time to the format that the caller needs. */
  abstract _updateAction(choice: Date): Date | string;

  componentDidMount() {
    super.componentDidMount();
    void this.ask();
  }

  private async ask() {
    try {
      this._onChange(await this.pick());
    } catch (error) {
      Log.error('No date could be picked', error);
      this._onChange();
    }
  }

  _getAnalyticsPage() {
    return this.props.data.analyticsPage ?? '';
  }

  _isRunInitialDismiss() {
    return false;
  }

  _dismiss() {
    super._dismiss();
    void AppEventBus.asyncEmit(EVENT.KEYBOARD._HIDE_ICON);
  }

  _onChange(choice?: Date) {
    this._dismiss();
    if (choice) void AppEventBus.asyncEmit<EventName>(this.props.data.eventToEmit, this._updateAction(choice));
  }

  /** Renders nothing, because the device shows its own picker. */
  render() {
    return null;
  }
}
