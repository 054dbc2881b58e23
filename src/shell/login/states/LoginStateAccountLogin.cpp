/*
 * Sends the login request on entering and then polls in `Execute` until the network layer reports
 * the user as logged in. `mLogin` lets the work that follows run once for each entry.
 */
#include "shell/login/states/LoginStateAccountLogin.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/store/IAP.h"
#include "league/tables/TeamCreateNationTBL.h"
#include "net/GServer.h"
#include "platform/ServiceModule.h"
#include "platform/device/Analytics.h"
#include "platform/publisher/VaspManager.h"
#include "shell/login/LoginScene.h"
#include "shell/login/states/LoginStateCDNCheck.h"

void LoginStateAccountLogin::Enter() {
  constexpr StringId kSigningIn{999032};
  mLogin = false;
  sceneUI().UpdateStateMsg(kSigningIn);
  if (!VaspManager::isEmergency) ServiceModule::ShowPromotion();
  // A login that is repeated while the plugin exists leaves it as it is. The built-in
  // configuration path reads no ad-test file, so a default-constructed one stands in when there is
  // no value.
  if (!RewardedVideoPlugin::instance) {
    auto adTest = LoginStateCDNCheck::adTestConfig.value_or(Brackwood::Service::Patch::ADTestConfigJson());
    RewardedVideoPlugin::InitPlugin();
    RewardedVideoPlugin::Initialize(adTest.isAdTest, adTest.adTestIDs_AOS);
  }
  if (Brackwood::Analytics::ClientCountry() != "TW") {
    TeamCreateNationTBL::RefreshTaiwanIP(GameCommonTBL::GetData(GameCommonData::IP_CHECK_TAIWAN),
                                         GameCommonTBL::GetData(GameCommonData::CHANGE_TAIWAN_NATION));
  }
  protocol().OnSend_R_GAMEACCOUNT_LOGIN();
}

void LoginStateAccountLogin::Execute() {
  // The order matters: until the server has logged the user in, the left side returns and `mLogin`
  // stays false. The first call after that sets it and goes on, and later calls find it true.
  if (!Net::GServer::isLogin || std::exchange(mLogin, true)) return;
  sceneUI().UpdateEnterGame();
  // A user without a team has nowhere to put what was bought.
  if (Net::GServer::loadDataCount > 0) VaspManager::RestorePurchases();
}
