import { Button, Checkbox, Field } from 'vant'
import 'vant/lib/index.css'
import { createApp, h } from 'vue'

// The form of the login screen with nothing behind it: the least that the framework and the interface kit cost.
createApp(() => [
  h(Field, { name: 'username', placeholder: '请输入用户名' }),
  h(Field, { name: 'password', type: 'password', placeholder: '请输入密码' }),
  h(Checkbox, null, () => '记住密码'),
  h(Button, { block: true, type: 'primary' }, () => '登录'),
]).mount('#app')
