export default {
  operation: {
    monthly08: '装油日期',
    monthly11: '货种',
    monthly13: '装后船板量',
    monthly14: '卸前船板量',
    monthly15: '实收量',
    monthly16: '装货货差',
    monthly17: '装货货差率',
    monthly19: '船板货差率',
    monthly20: '卸货货差',
    monthly21: '卸货货差率',
    monthly22: '总货差',
    monthly23: '总货差率',
    monthly24: '里程',
    monthly36: '运输收入（不含税）',
    monthly39: '运营状态',
  },
}
