import { baseColors, fontSize, spacing } from '@/theme';

const heading = (size: number, color: string, bottom: number) =>
  `font-size:${size}px;color:${color};margin:${spacing.s7}px 0 ${bottom}px`;

/** How an article looks; a company's brand may change the colours. */
export const HTMLStyle = (): string => `<style>
body{width:99%;margin:0 0 0 2px;font-family:'DM Sans',sans-serif;overflow-wrap:break-word}
#cmsStyles h2{${heading(fontSize.xLarge, baseColors.black, spacing.s3)}}
#cmsStyles h3{${heading(fontSize.large, baseColors.black, spacing.s3)}}
#cmsStyles h4{${heading(fontSize.small, baseColors.grey40, spacing.s1)};text-transform:uppercase;letter-spacing:.5px}
#cmsStyles p{font-size:${spacing.s3}px;color:${baseColors.grey20};line-height:${spacing.s5}px;margin:0 0 ${spacing.s3}px}
#cmsStyles strong{font-weight:bold}
#cmsStyles em{font-style:italic}
#cmsStyles img{width:100%;height:auto}
#cmsStyles ul,#cmsStyles ol{padding:0;margin:0 0 ${spacing.s3}px ${spacing.s7}px}
#cmsStyles ul{list-style:disc}
#cmsStyles ol{list-style:decimal}
#cmsStyles li{font-size:${spacing.s3}px;color:${baseColors.grey20};line-height:${spacing.s5}px;margin-bottom:${spacing.s2}px}
#cmsStyles a{color:${baseColors.primary}}
</style>`;
