export const Login = {
  DONT_HAVE_ACOUNT: "Don't have an account?",
  REGISTER: 'Register',
};
