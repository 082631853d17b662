import { InteractionManager, VirtualizedList } from 'react-native';

// Lists draw further rows once nothing moves: with a deadline they don't wait for the browser's idle moments
// as well, of which a page with an animation has few.
InteractionManager.setDeadline(16);

interface Row {
  offset: number;
  length: number;
  /** Of a row that was drawn; the others' places are estimates. */
  index?: number;
}

interface BrowserList {
  __getFrameMetricsApprox: (index: number, props: object) => Row;
  _getFrameMetrics: (index: number, props: object) => Row | undefined;
  _highestMeasuredFrameIndex: number;
  componentDidMount: () => void;
}

const list = VirtualizedList.prototype as unknown as BrowserList;
const { componentDidMount } = list;

// A phone's list estimates where a row will lie from the last one that it has drawn. The browser's begins at
// the top and leaves out the list's header, so that it takes dozens of rows far below for visible ones, and
// draws them all at once.
list.componentDidMount = function didMount(this: BrowserList) {
  const estimate = this.__getFrameMetricsApprox;
  this.__getFrameMetricsApprox = (index, props) => {
    const row = estimate(index, props);
    const last = this._highestMeasuredFrameIndex;
    if (row.index !== undefined || index <= last) return row;
    const drawn = this._getFrameMetrics(last, props);
    if (!drawn) return row;
    return { ...row, offset: drawn.offset + drawn.length + row.length * (index - last - 1) };
  };
  componentDidMount.call(this);
};
