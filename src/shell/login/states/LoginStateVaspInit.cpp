/*
 * Runs a chain of callbacks: the SDK starts, the user may be asked to sign in at the games
 * service, and the SDK is asked about maintenance before the login connects to the game server. A
 * failed SDK result ends the chain in the error state, whereas the outcome of the games sign-in is
 * ignored.
 */
#include "shell/login/states/LoginStateVaspInit.h"

#include "engine/services/Preferences.h"
#include "platform/publisher/VaspManager.h"
#include "platform/social/GooglePlay.h"
#include "shell/login/states/LoginStateCDNCheck.h"

using Brackwood::Social::Social;

void LoginStateVaspInit::Enter() {
  if (!VaspManager::isVasp()) return void(ChangeState(LoginSceneSeq::ServerConnect));
  Social::Inst().SocialInit(std::make_unique<VaspManager::GooglePlay>());

  // `LoginStateCDNCheck::Finish` doesn't move on without a server configuration, so there is a
  // value to return here.
  const auto& server = LoginStateCDNCheck::serverConfig.value();
  const Map<std::string, Sdk::Zone> zones{
      {"sandbox", Sdk::Zone::Sandbox}, {"test", Sdk::Zone::Test}, {"real", Sdk::Zone::Real}};
  // A zone name outside the table stops the login before the SDK is touched.
  if (!zones.Contains(server.zone)) return Fail();
  Sdk::Publisher& sdk = *Sdk::publisher;
  // These settings are made before `Initialize`, so that the SDK starts with them.
  sdk.gameLanguage = VaspManager::FindStringISO639_1(GameSetting::Language);
  sdk.zone = zones.Get(server.zone);
  sdk.useLog = server.useLog;
  sdk.serverId = server.serverID;
  sdk.Initialize({this, &LoginStateVaspInit::OnAuthInitialize});
}

void LoginStateVaspInit::OnAuthInitialize(const Sdk::Result& result, const Sdk::AuthInitResult& authInitResult) {
  if (!VaspManager::IsSuccess(result)) return Fail();
  Sdk::publisher->EnableTracker("ADJUST");
  Sdk::publisher->onEngagement = &VaspManager::OnEngagement;

  // The user is asked to sign in to the games service only once on each device.
  constexpr const char* kFirstLogin = "FIRST_LOGIN";
  if (Preferences::HasKey(kFirstLogin) || Social::Inst().IsAuthenticated()) return CheckMaintenance(authInitResult);
  // Written before the user answers, so someone who declines isn't asked again at the next start.
  Preferences::SetString(kFirstLogin, kFirstLogin);
  // The result is captured by copy, because the reference may no longer be valid when the answer
  // arrives.
  Social::Inst().Authenticate({this, [this, authInitResult](bool) { CheckMaintenance(authInitResult); }});
}

void LoginStateVaspInit::CheckMaintenance(const Sdk::AuthInitResult& authInitResult) {
  VaspManager::SetAuthInitResult(authInitResult);
  Sdk::publisher->CheckMaintenance(true, {this, &LoginStateVaspInit::OnAuthMaintenance});
}

void LoginStateVaspInit::OnAuthMaintenance(const Sdk::Result& result) {
  if (!VaspManager::IsSuccess(result)) return Fail();
  ChangeState(LoginSceneSeq::ServerConnect);
}
