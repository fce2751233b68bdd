/*
 * Turns an HTTP request into a call of an operation and its result into the platform's envelope. A
 * request passes the signature check, the reading of its body and the record of requests before
 * its operation is looked up; so an unknown path is still recorded, but a badly signed or
 * malformed request is not. The session then decides who is calling and which token goes back. A
 * Refusal thrown at any of these steps becomes an answer with its own code.
 */
import { createHmac, randomUUID } from "node:crypto";
import type { Context } from "hono";
import { settings } from "@/platform/settings";
import { type Call, type Fields, Refusal, SUCCESS } from "./call";
import { damaged } from "./damage";
import { findOperation, isChatPath } from "./operations";
import type { World } from "./world/world";

const KEPT_REQUESTS = 500;

/**
 * `typeof` calls null and arrays objects too, so both are ruled out by hand.
 */
const isRecord = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Answers one request to an operation, as the platform does: always HTTP 200 and a `code`. */
export async function answerOperation(c: Context, world: World, origin: string): Promise<Response> {
  const requestId = randomUUID().replaceAll("-", "");
  let token: string | undefined;
  try {
    if (!isChatPath(c.req.path)) checkSignature(c);
    const body = await readBody(c);
    // A body field wins over a query field of the same name. An array adds nothing here, but the
    // operation still gets it as `body`.
    const params = { ...c.req.query(), ...(isRecord(body) ? body : {}) };
    remember(c, world, params);
    const operation = findOperation(c.req.path);
    if (!operation) throw new Refusal(40400, `接口不存在：${c.req.path}`);

    const sentToken = c.req.header("x-auth-token") ?? "";
    const session = world.members.recognise(sentToken);
    // A renewed token is sent along with a successful enveloped answer, not with a refusal.
    token = session?.renewed;
    const call: Call = {
      world,
      params: operation.pathId ? { ...params, pathId: operation.pathId } : params,
      body,
      origin,
      visitor: session?.member,
      // A getter, so that a guest is refused when an operation reads `member` and not before.
      // Operations open to guests use `visitor`; spreading the call would trigger the refusal.
      get member() {
        if (!session) throw new Refusal(401, "登录已过期，请重新登录");
        return session.member;
      },
      logIn: (member) => {
        token = world.members.logIn(member);
      },
      logOut: () => {
        world.members.logOut(sentToken);
        // Drops a token renewed by this very request, which would otherwise still go out.
        token = undefined;
      },
    };
    const answer = await operation.run(call);
    // A finished Response goes out as it is, without envelope, token header or damage.
    if (answer instanceof Response) return answer;
    const data = withDamage(answer, c.req.path, world);
    if (token) c.header("x-auth-token", token);
    return c.json({ code: SUCCESS, msg: "操作成功", data, requestId });
  } catch (error) {
    if (!(error instanceof Refusal)) console.error(c.req.path, error);
    const refusal = error instanceof Refusal ? error : new Refusal(50000, "服务器繁忙，请稍后再试");
    return c.json({ code: refusal.code, msg: refusal.message, data: refusal.data, requestId });
  }
}

/** What the test has ordered to happen to answers. The configuration stays whole: no app starts without. */
function withDamage(data: unknown, path: string, { damage }: World): unknown {
  if (!damage || path.endsWith("pageconfig/list")) return data;
  const { kind, share, seed = 1 } = damage;
  // Works on a JSON copy, so that the damage can't reach objects the world still uses. The path is
  // part of the seed text, so paths differ under one seed.
  return damaged(JSON.parse(JSON.stringify(data ?? null)), kind, share, `${seed} ${path}`);
}

function checkSignature(c: Context): void {
  const identifier = c.req.header("x-auth-uu") ?? "";
  const expected = createHmac("sha256", settings.signingKey).update(identifier).digest("hex");
  if (!identifier || c.req.header("x-auth-sign") !== expected) {
    throw new Refusal(40300, "签名验证失败");
  }
}

async function readBody(c: Context): Promise<unknown> {
  const type = c.req.header("content-type") ?? "";
  if (type.startsWith("multipart/form-data")) {
    try {
      // The `await` matters: without it a failed parse would slip past this catch.
      return await c.req.parseBody({ all: true });
    } catch {
      throw new Refusal(40000, "请求格式错误");
    }
  }
  const text = c.req.method === "GET" ? "" : await c.req.text();
  if (!text) return undefined;
  try {
    const body: unknown = JSON.parse(text);
    // Objects, arrays and null pass; a bare number or string is valid JSON but falls through to
    // the refusal.
    if (typeof body === "object") return body;
  } catch {}
  throw new Refusal(40000, "请求格式错误");
}

const secretNames = /pass|pwd|token|cookie|authorization/i;

/** Tells of a secret only that it was sent. */
const withoutSecrets = <T>(fields: T): T =>
  JSON.parse(JSON.stringify(fields), (name, value) => (secretNames.test(name) ? "***" : value));

function remember(c: Context, world: World, params: Fields): void {
  world.requests.push({
    method: c.req.method,
    path: c.req.path,
    params: withoutSecrets(params),
    headers: withoutSecrets(c.req.header()),
  });
  if (world.requests.length > KEPT_REQUESTS) world.requests.shift();
}
