#pragma once

#include "platform/publisher/VaspManager.h"

class LoginSceneUI;
class LoginStateVaspLogin;

// Signing in at the publisher's platform, which comes before the login at the game server.
namespace VaspManager {

inline Ref<LoginSceneUI> loginSceneUI;
inline Ref<LoginStateVaspLogin> loginStateVaspLogin;

inline void SetLoginSceneUI(Ref<LoginSceneUI> ui) { loginSceneUI = std::move(ui); }
inline void SetVaspLoginState(Ref<LoginStateVaspLogin> vaspLogin) { loginStateVaspLogin = std::move(vaspLogin); }
/// Signs in, or lets the login screen ask how. Then the login, which has waited for this, goes on.
void Auth_Login();
/// Signs in without the SDK, as a guest whose ids are stored in the preferences.
void TamselGuestLogin();
std::string BuildRandomPID();
std::string BuildRandomUID();
void OnAuthLogin(const Sdk::Result& result, Sdk::LoginType type, const Sdk::Account& currentAccount,
                 const Sdk::Account& usedAccount);
void OnShowLoginSelection(const Sdk::Result& result, Sdk::LoginType type, const Sdk::Account& currentAccount,
                          const Sdk::Account& usedAccount);

}  // namespace VaspManager
