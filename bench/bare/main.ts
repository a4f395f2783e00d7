import { Button, Checkbox, Field } from 'vant'
import 'vant/lib/index.css'
import { createApp, h } from 'vue'

// The form of the login screen without its logic. It shows how much time Vue and Vant take in any case.
createApp(() => [
  h(Field, { name: 'username', leftIcon: 'contact-o', placeholder: '请输入用户名' }),
  h(Field, { name: 'password', type: 'password', leftIcon: 'lock', rightIcon: 'closed-eye', placeholder: '请输入密码' }),
  h(Checkbox, null, () => '记住密码'),
  h('a', { href: '#' }, '忘记密码？'),
  h(Button, { block: true, round: true, type: 'primary' }, () => '登录'),
  h(Button, { block: true, round: true, plain: true, type: 'primary' }, () => '注册'),
]).mount('#app')
