module.exports = {
  GoogleSignin: { configure: jest.fn(), signOut: jest.fn(), signIn: jest.fn() },
};
