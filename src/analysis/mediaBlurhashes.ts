// Written by `npm run draw`.

export const mediaBlurhashes: Record<string, string> = {
  'velor/velor-tool.mp4': 'LHB4N@I;?Gxt_LR+%1oe02xaIWNH',
  'velor/velor-half.mp4': 'LEBX4JNH?Goy.kkBs.fk01xt9bWC',
  'velor/tormi-tool.mp4': 'LlEqT-W=%Mt7_NbHtQofI[ofRjWB',
  'velor/tormi-half.mp4': 'LnFtQ1bbxuoy?^kCoej[EMofM|ay',
  'velor/horse-track-tip.jpg': 'LIOD?u~B={TI2_%1xGNGK8SdNt$*',
  'diary/blurry-horse.png': 'LMH{ZY8xcFMyG]t+.R%fUa-;MKof',
};
