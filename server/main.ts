import { startServer } from "./index";

const { PORT, HOST, WEB_ROOT } = process.env;
startServer({ port: Number(PORT || 8787), host: HOST || undefined, webRoot: WEB_ROOT }).then(
  ({ origin }) => {
    console.log(`练习服务器  ${origin}`);
    console.log("会员登录    账号 demo88    密码 demo1234");
    console.log('试玩账号    POST /corvil/api/v1/memberuser/register  {"isTry":1}');
  },
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
