#include "menu/lobby/GameModeSelectUI.h"

#include "app/frame/AppScene.h"
#include "app/frame/Config.h"
#include "app/frame/GameSetting.h"
#include "app/sound/AppSound.h"
#include "economy/events/EventMessages.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "menu/lobby/GameModeItemUI.h"
#include "menu/lobby/GameModeLobbyInfo.h"
#include "modes/season/SeasonManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GameMode/GameModeSelectUI", GameModeSelectUI)

static bool IsInEdition(GameModeSelectUI::BTN mode) {
  return mode != GameModeSelectUI::BTN::Homerun || !Config::isQSL();
}

void GameModeSelectUI::Describe(Fields& f) {
  FIELDS(uiGameModeItemList, go_EventGroup, label_Friend);
  METHOD(OnClickEvent);
  METHOD(OnClickFriendlyVersus);
}

void GameModeSelectUI::Init() {
  constexpr StringId kFriendly{913054};
  for (int mode = 0; mode < Count(uiGameModeItemList); ++mode) {
    const Ref<GameModeItemUI>& tile = uiGameModeItemList[mode];
    if (tile) IsInEdition(BTN{mode}) ? tile->Init() : tile->SetActive(false);
  }
  UIUtil::SetActive(go_EventGroup, false);
  UIUtil::SetLabel(label_Friend, kFriendly);
}

void GameModeSelectUI::Apply(const Ptr<Net::GameModeLobbyInfo>& info) {
  for (int mode = 0; mode < Count(uiGameModeItemList); ++mode) {
    const Ref<GameModeItemUI>& tile = uiGameModeItemList[mode];
    if (!tile || !IsInEdition(BTN{mode})) continue;
    tile->Apply(BTN{mode}, info);
    tile->onClickAction = {this, &GameModeSelectUI::OnClickAction};
  }
  SetEventGroup(*info);
}

void GameModeSelectUI::SetEventGroup(const Net::GameModeLobbyInfo& info) {
  const std::array flags{info.turnVersusInfo.isEvent, info.homerunInfo.isEvent, info.versusInfo.isActionEvent,
                         info.versusInfo.isSimulEvent, SeasonManager::Inst().lobbyInfo.isEvent};
  UIUtil::SetActive(go_EventGroup, Contains(flags, uint8_t{1}));
}

void GameModeSelectUI::RefreshClubWarInfo() {
  if (const auto& tile = At(uiGameModeItemList, BTN::VersusAction)) tile->Refresh(BTN::VersusAction);
}

void GameModeSelectUI::OnClickEvent() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Net::GProtocol::OnSend_R_EVENT_POPUP_INFO(ToInt(GameSetting::Language), 0);
}

void GameModeSelectUI::OnClickFriendlyVersus() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AppScene::Load(SceneType::FriendScene);
}
