#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "gamelog/LogSystem.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/homerun/lobby/HomerunMainScene.h"
#include "modes/homerun/lobby/HomerunWeeklyRewardBoxUI.h"
#include "modes/homerun/result/HomerunResultScene.h"
#include "modes/homerun/scene/HomerunScene.h"
#include "net/Request.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/items/ItemTBL.h"

using namespace Net::GProtocol;
using Manage::Utility::GetStringFormat;

namespace {

constexpr StringId kTitle{914000}, kBadBatter{914042}, kNoTicketLeft{914043}, kBuffsNotPaid{914044},
    kRulesChanged{914045}, kRefused{914046};

void Tell(NotiType notiType, const Text& message, dgMsgInvoke onOk = {}) {
  MessageBoxUI::Open({.notiType = notiType, .title = kTitle, .msg = message, .onMsg = onOk});
}

dgMsgInvoke BackToLobby(const Ref<HomerunScene>& scene) {
  return {&*scene, [scene](MsgID) { scene->Go(Homerun::HomerunState::Main); }};
}

/// Returns the items and their counts for the game-event log, like "101-500,201-1".
std::string Listed(const std::vector<ItemUnit>& items) {
  std::vector<std::string> pieces;
  for (const ItemUnit& item : items) pieces.push_back(Format("{0}-{1}", item.itemID, item.itemCount));
  return Join(pieces, ",");
}

void TellStart(const PlayerBase& batter) {
  std::vector<std::string> buffs;
  for (int number = 0; bool isOn : HomerunManager::Inst().gameSetInfo.selectBuffItemInfo) {
    ++number;
    if (isOn) buffs.push_back(std::to_string(number));
  }
  Log::LogSystem::OnSend_HomerunMatchStart_Log(std::to_string(batter.playerID()), std::to_string(batter.overall()),
                                               std::to_string(batter.playerEnchant), Join(buffs, ","));
}

void TellEnd(const PlayerBase& batter) {
  const Homerun::ResultInfo& game = HomerunManager::Inst().resultInfo;
  Log::LogSystem::OnSend_HomerunMatchEnd_Log(std::to_string(batter.playerID()), std::to_string(batter.overall()),
                                             std::to_string(batter.playerEnchant), game.point, game.hrCount, game.combo,
                                             TruncToInt(game.distance),
                                             Listed(HomerunManager::Inst().rewardInfo.lstRewardItem));
}

void TellWeek(const Homerun::WeeklyRewardInfo& week) {
  std::vector<ItemUnit> rewards = week.rewardItemInfo.lstRewardItem;
  const ItemTBLData* gold = ItemTBL::GetDataByCategory(ITEM_EFFECT_CATEGORY::GameMoney);
  if (gold && week.rewardMoney > 0) rewards.insert(rewards.begin(), {gold->uID, week.rewardMoney});
  Log::LogSystem::OnSend_HomerunEnd_Log(Listed(rewards));
}

void StartGame() {
  HomerunManager& homerunMgr = HomerunManager::Inst();
  if (!homerunMgr.MatchStart()) return Tell(NotiType::Notification, kBadBatter);
  if (Ptr<PlayerBase> batter = homerunMgr.batter()) TellStart(*batter);
  homerunMgr.sceneState = Homerun::HomerunState::Playing;
  AppSound::StopBGMSound();
  MainTopUI::Active(false);
  AppScene::Load(SceneType::GamePlayScene);
}

}  // namespace

SCENE_ANSWER(HomerunScene, A_HOMERUNMODE_INFO) {
  OnRecv_A_HOMERUNMODE_INFO(in);
  if (auto mainScene = scene->Shown<HomerunMainScene>()) mainScene->ApplyMainUI();
}

SCENE_ANSWER(HomerunScene, A_HOMERUNMODE_TICKET) { OnRecv_A_HOMERUNMODE_TICKET(in); }

SCENE_ANSWER(HomerunScene, A_HOMERUNMODE_START) {
  using enum HomerunStartResult;
  Net::Result result = OnRecv_A_HOMERUNMODE_START(in);
  if (!scene) return;
  switch (HomerunStartResult(result.server())) {
    case Started:
      StartGame();
      return MainTopUI::RefreshMyMoney();
    case NoTicket:
      return Tell(NotiType::Question, kNoTicketLeft);
    case NotPaid:
      return MessageUI::Active(kBuffsNotPaid);
    case OutOfDate:
      return Tell(NotiType::Notification, kRulesChanged, BackToLobby(scene));
    default:
      return Tell(NotiType::Alert, GetStringFormat(kRefused, result.ToString()));
  }
}

SCENE_ANSWER(HomerunScene, A_HOMERUNMODE_END) {
  constexpr int kLastMildRefusal = 2;
  Net::Result result = OnRecv_A_HOMERUNMODE_END(in);
  if (!scene) return;
  if (!result.isOK()) {
    return Tell(result.server() <= kLastMildRefusal ? NotiType::Question : NotiType::Alert,
                GetStringFormat(kRefused, result.server()), BackToLobby(scene));
  }
  if (Ptr<PlayerBase> batter = HomerunManager::Inst().batter()) TellEnd(*batter);
  MainTopUI::RefreshMyMoney();
  AppSound::PlayUISound(UIEffectSound::Celebrate);
  if (auto resultScene = scene->Shown<HomerunResultScene>()) resultScene->Refresh();
}

SCENE_ANSWER(HomerunScene, E_HOMERUNMODE_REWARD) {
  OnRecv_E_HOMERUNMODE_REWARD(in);
  TellWeek(HomerunManager::Inst().weeklyRewardInfo);
  MainTopUI::RefreshMyMoney();
  HomerunWeeklyRewardBoxUI::OpenDialog();
}
