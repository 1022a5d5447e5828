/** Query parameters that say where a link was shared, not what it leads to. */
const TRACKING_QUERY_PARAMS = new Set(
  [
    'utm_source utm_medium utm_campaign utm_term utm_content utm_id _ga _gl gclid gclsrc dclid',
    'fbclid fb_action_ids fb_action_types fb_source fb_ref mc_cid mc_eid mkt_tok oly_enc_id',
    'oly_anon_id vero_id vero_conv _hsenc _hsmi hsCtaTracking trk trkInfo si s_kwcid ref ref_src',
    'ref_url referrer source affiliate partner sessionid session_id sid cb t ts timestamp nocache',
    '_t _ts _r share shared ssd igsh igshid epik pp yclid ymclid oq gs_l ved ei bih biw sclient',
    'client safe',
  ].flatMap((names) => names.split(' ')),
);

/** One text for all links to the same page. Text that is no whole address comes back as it is. */
export function normalizeUrl(text: string): string {
  let url: URL;
  try {
    url = new URL(text);
  } catch {
    return text;
  }
  const host = url.hostname.toLowerCase().replace(/^www\./, '');
  const path = url.pathname === '/' ? '/' : url.pathname.replace(/\/$/, '');
  const kept = [...url.searchParams]
    .filter(([name]) => !TRACKING_QUERY_PARAMS.has(name))
    .sort(([first], [second]) => first.localeCompare(second));
  const query = new URLSearchParams(kept).toString();
  return `${url.protocol}//${host}${path}${query && `?${query}`}`;
}

export const areUrlsSameCreator = (first: string, second: string) =>
  normalizeUrl(first) === normalizeUrl(second);
