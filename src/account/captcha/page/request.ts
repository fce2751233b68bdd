const readJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** Asks the platform's captcha service. A refusal is an answer too, up to status 500. */
export async function request<Answer>(address: string, body: object): Promise<Answer | undefined> {
  const response = await fetch(address, {
    method: "POST",
    headers: {
      "Content-Type": "application/json;charset=UTF-8",
      "x-referer": location.origin + location.pathname,
    },
    body: JSON.stringify(body),
  });
  if (response.status > 500) throw new Error(`HTTP status ${response.status}`);
  return readJson(await response.text()) as Answer;
}
