#include "team/recruit/lobby/PlayerRecruitLobbySceneUI.h"

#include "app/frame/GameSetting.h"
#include "app/sound/AppSound.h"
#include "economy/events/EventMessages.h"
#include "economy/market/AuctionManager.h"
#include "engine/scene/FieldList.h"
#include "platform/ServiceModule.h"
#include "team/recruit/lobby/PlayerRecruitLobbyItemUI.h"
#include "team/recruit/lobby/PlayerRecruitLobbyShopUI.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/PlayerRecruitLobbySceneUI", PlayerRecruitLobbySceneUI)

void PlayerRecruitLobbySceneUI::Describe(Fields& f) {
  FIELDS(uiAuction, uiScout, uiPlayerPiece, uiShopList, go_EventGroup);
  f("OnAuction", this, [this] { OnClickScene(Place::Auction); });
  f("OnScout", this, [this] { OnClickScene(Place::Scout); });
  f("OnPlayerPiece", this, [this] { OnClickScene(Place::PlayerPiece); });
  METHOD(OnClickEvent);
  METHOD(OnClickItemProb);
}

void PlayerRecruitLobbySceneUI::Init() { uiShopList->Init(); }

void PlayerRecruitLobbySceneUI::Clear() { uiShopList->Clear(); }

void PlayerRecruitLobbySceneUI::Apply() {
  uiAuction->Apply(Place::Auction);
  uiScout->Apply(Place::Scout);
  uiPlayerPiece->Apply(Place::PlayerPiece);
  SetEventGroup();
  uiShopList->Apply();
}

void PlayerRecruitLobbySceneUI::SetEventGroup() {
  const ScoutManager& scouts = ScoutManager::Inst();
  const Auction::LobbyInfo& market = AuctionManager::Inst().lobbyInfo;
  UIUtil::SetActive(go_EventGroup, scouts.isSale() || scouts.IsActiveFreeADEventByAllKind() || market.isEvent());
}

void PlayerRecruitLobbySceneUI::OnClickScene(Place place) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickScene(place);
}

void PlayerRecruitLobbySceneUI::OnClickEvent() {
  constexpr uint8_t kRunning = 0;
  Net::GProtocol::OnSend_R_EVENT_POPUP_INFO(uint8_t(GameSetting::Language), kRunning);
}

void PlayerRecruitLobbySceneUI::OnClickItemProb() {
  constexpr int kProbabilityPage = 991068;
  AppSound::PlayUISound(UIEffectSound::Ok);
  ServiceModule::ShowDirectBanner(kProbabilityPage);
}
