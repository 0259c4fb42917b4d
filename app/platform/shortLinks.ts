interface Service {
  url: string;
  /** The application in the stores, for who opens the link without having it. */
  appId: string;
  appStoreId: string;
}

/** A short link to share, or the long one when the service gives none. */
export async function shorten(link: string, { url, appId, appStoreId }: Service) {
  const control = new AbortController();
  const timer = setTimeout(() => control.abort(), 5000);
  try {
    const answer = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ link, appId, appStoreId, campaign: 'virality', medium: 'App' }),
      signal: control.signal,
    });
    const { shortLink } = await answer.json();
    return answer.ok && /^https?:\/\//.test(shortLink) ? String(shortLink) : link;
  } catch {
    return link;
  } finally {
    clearTimeout(timer);
  }
}
