import { startServer } from "./index";

startServer({ port: Number(process.env.PORT || 8787), webRoot: process.env.WEB_ROOT }).then(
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
