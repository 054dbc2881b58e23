#include "modes/season/messages/SeasonSceneProtocol.h"

#include "app/frame/AppScene.h"
#include "app/frame/Assert.h"
#include "app/frame/GameSetting.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/home/SeasonLineupViewBoxUI.h"
#include "modes/season/home/SeasonMainScene.h"
#include "modes/season/messages/MatchStartMessages.h"
#include "modes/season/messages/PostSeasonMessages.h"
#include "modes/season/messages/RecoveryMessages.h"
#include "modes/season/messages/RoundMessages.h"
#include "modes/season/messages/SeasonInfoMessages.h"
#include "modes/season/messages/SeasonRecordMessages.h"
#include "modes/season/scene/SeasonScene.h"
#include "net/Request.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"
#include "user/results/ItemResults.h"
#include "user/results/MatchResults.h"

using namespace Net;
using SubScene = SeasonSubScene::Type;

namespace {

struct RecoveryTexts {
  StringId done, tooFewItems, notNeeded;
};
constexpr RecoveryTexts kCondition{{911195}, {911197}, {911198}}, kStamina{{911196}, {911199}, {911200}};

void Alert(StringId text) { MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = text}); }

void OnRecoveryAnswered(Result result, const UsedItemInfo& item, const RecoveryTexts& texts) {
  constexpr int kTooFewItems = 1, kNotNeeded = 2;
  if (result.server() == kTooFewItems) return Alert(texts.tooFewItems);
  if (result.server() == kNotNeeded) return Alert(texts.notNeeded);
  if (!result.isOK()) return Log::Error("#Network : Season Recovery Error {0}", result.ToString());
  if (item.itemID > 0) UserBase::Inst().InitPrevExchange();
  if (auto box = SeasonLineupViewBoxUI::Refresh()) box->ApplyPlayers();
  MessageUI::Active(texts.done, {.activeTime = 1});
}

}  // namespace

void SeasonSceneProtocol::Destroy() {
  SceneProtocol::Destroy();
  // No other scene takes the answers that are still on their way, so nobody may wait for them.
  for (int id = ToInt(PROTOCOL_TYPE::A_SEASON_INFO); id < ToInt(PROTOCOL_TYPE::A_SEASON_REMOVE_LIMIT); ++id) {
    if (HandlerOf(PROTOCOL_TYPE(id)) && Packet::IsAwaited(PROTOCOL_TYPE(id))) Answered(MessageId(id - 1));
  }
}

SeasonSceneProtocol::Handler SeasonSceneProtocol::HandlerOf(PROTOCOL_TYPE id) {
  using enum PROTOCOL_TYPE;
  using Self = SeasonSceneProtocol;
  static constexpr std::pair<PROTOCOL_TYPE, Handler> kHandlers[] = {
      {A_SEASON_INFO, &Self::OnRecv_A_SEASON_INFO},
      {A_SEASON_LIST, &Self::OnRecv_A_SEASON_LIST},
      {A_SEASON_START, &Self::OnRecv_A_SEASON_START},
      {A_SEASON_ROUND, &Self::OnRecv_A_SEASON_ROUND},
      {A_SEASON_RECORD_I, &Self::OnRecv_A_SEASON_RECORD_I},
      {A_SEASON_RECORD_AI, &Self::OnRecv_A_SEASON_RECORD_AI},
      {A_SEASON_CONDITION, &Self::OnRecv_A_SEASON_CONDITION},
      {A_SEASON_STAMINA, &Self::OnRecv_A_SEASON_STAMINA},
      {A_SEASON_MATCHSTART, &Self::OnRecv_A_SEASON_MATCHSTART},
      {A_SEASON_ONGAME_LOAD, &Self::OnRecv_A_SEASON_ONGAME_LOAD},
      {A_SEASON_MATCHEND, &Self::OnRecv_A_SEASON_MATCHEND},
      {A_SEASON_BREAKTIME, &Self::OnRecv_A_SEASON_BREAKTIME},
      {A_SEASON_REWARD, &Self::OnRecv_A_SEASON_REWARD},
      {A_SEASON_POSTSEASON_INFO, &Self::OnRecv_A_SEASON_POSTSEASON_INFO},
      {A_SEASON_POSTSEASON_SIMULATION, &Self::OnRecv_A_SEASON_POSTSEASON_SIMULATION},
      {A_SEASON_POSTSEASON_MATCHSTART, &Self::OnRecv_A_SEASON_POSTSEASON_MATCHSTART},
      {A_SEASON_POSTSEASON_MATCHEND, &Self::OnRecv_A_SEASON_POSTSEASON_MATCHEND},
      {A_SEASON_POSTSEASON_REWARD, &Self::OnRecv_A_SEASON_POSTSEASON_REWARD},
      {A_SEASON_END, &Self::OnRecv_A_SEASON_END},
      {A_SEASON_EXIT, &Self::OnRecv_A_SEASON_EXIT},
      {A_SEASON_MISSION_LIST, &Self::OnRecv_A_SEASON_MISSION_LIST},
      {A_SEASON_HRDERBY_INFO, &Self::OnRecv_A_SEASON_HRDERBY_INFO},
      {A_SEASON_HRDERBY_START, &Self::OnRecv_A_SEASON_HRDERBY_START},
      {A_SEASON_HRDERBY_MATCHSTART, &Self::OnRecv_A_SEASON_HRDERBY_MATCHSTART},
      {A_SEASON_HRDERBY_LOAD, &Self::OnRecv_A_SEASON_HRDERBY_LOAD},
      {A_SEASON_HRDERBY_MATCHEND, &Self::OnRecv_A_SEASON_HRDERBY_MATCHEND},
      {A_SEASON_HRDERBY_END, &Self::OnRecv_A_SEASON_HRDERBY_END},
      {A_SEASON_ALLSTAR_START, &Self::OnRecv_A_SEASON_ALLSTAR_START},
      {A_SEASON_ALLSTAR_END, &Self::OnRecv_A_SEASON_ALLSTAR_END},
  };
  const auto* found = FindIf(kHandlers, [id](const auto& entry) { return entry.first == id; });
  return found ? found->second : nullptr;
}

void SeasonSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  Handler handler = HandlerOf(id);
  if (!handler) return SceneProtocol::OnRecvMessage(id, in);
  try {
    (this->*handler)(in);
  } catch (const GameError&) {
    // The server has moved on, and the answer that says where to is lost.
    Packet::Unlock(MessageId(ToInt(id) - 1));
    SeasonScene::GiveUp();
    throw;
  }
}

void SeasonSceneProtocol::Insist(Result sent) {
  if (sent != Result::Locked) Succeeded(sent);
}

bool SeasonSceneProtocol::Succeeded(Result answer) {
  if (answer.isOK()) return true;
  Log::Error("[SEASON] a message has failed with {0}", answer.ToString());
  SeasonScene::GiveUp();
  return false;
}

// Finding, creating and loading a season.

void SeasonSceneProtocol::OnSend_R_SEASON_INFO() { Insist(GProtocol::OnSend_R_SEASON_INFO()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_INFO(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_SEASON_INFO(in);
  if (result.client() == GProtocol::kSeasonIsOver) return OnSend_R_SEASON_END();
  if (result.client() == GProtocol::kNoSeason) return OnSend_R_SEASON_LIST();
  if (Succeeded(result)) scene->Go(SubScene::SeasonLoad);
}

void SeasonSceneProtocol::OnSend_R_SEASON_LIST() { Insist(GProtocol::OnSend_R_SEASON_LIST()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_LIST(PacketRead& in) {
  if (Succeeded(GProtocol::OnRecv_A_SEASON_LIST(in))) scene->Go(SubScene::SeasonCreate);
}

void SeasonSceneProtocol::OnSend_R_SEASON_START(const SeasonSetInfo& setInfo) {
  GProtocol::OnSend_R_SEASON_START(setInfo);
}

void SeasonSceneProtocol::OnRecv_A_SEASON_START(PacketRead& in) {
  constexpr int kTooEarly = 2;
  Result result = GProtocol::OnRecv_A_SEASON_START(in);
  if (result.server() == kTooEarly) {
    MessageBoxUI::Open(
        {.notiType = NotiType::Notification, .msg = StringId{911234}, .onMsg = &SeasonScene::OnMoveMain});
  } else if (result.isServerOK() && Succeeded(result)) {
    scene->Go(SubScene::SeasonMain);
    UserBase::Inst().InitPrevExchange();
  }
}

void SeasonSceneProtocol::OnSend_R_SEASON_RECORD_I() { Insist(GProtocol::OnSend_R_SEASON_RECORD_I()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_RECORD_I(PacketRead& in) {
  if (Succeeded(GProtocol::OnRecv_A_SEASON_RECORD_I(in))) scene->Go(SubScene::SeasonLoad);
}

void SeasonSceneProtocol::OnSend_R_SEASON_RECORD_AI() { Insist(GProtocol::OnSend_R_SEASON_RECORD_AI()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_RECORD_AI(PacketRead& in) {
  if (GProtocol::OnRecv_A_SEASON_RECORD_AI(in)) scene->Go(SubScene::SeasonLoad);
}

// What the home screen asks.

void SeasonSceneProtocol::OnSend_R_SEASON_ROUND() { GProtocol::OnSend_R_SEASON_ROUND(); }

void SeasonSceneProtocol::OnRecv_A_SEASON_ROUND(PacketRead& in) {
  if (GProtocol::OnRecv_A_SEASON_ROUND(in) && scene->home()) scene->home()->RefreshMatchSchduleUI();
}

void SeasonSceneProtocol::OnSend_R_SEASON_MISSION_LIST() { GProtocol::OnSend_R_SEASON_MISSION_LIST(); }

void SeasonSceneProtocol::OnRecv_A_SEASON_MISSION_LIST(PacketRead& in) {
  GProtocol::OnRecv_A_SEASON_MISSION_LIST(in);
  if (scene->home()) scene->home()->RefreshSeasonMissionUI();
}

void SeasonSceneProtocol::OnSend_R_SEASON_CONDITION(int itemID, const std::vector<int>& uniqueIDs) {
  GProtocol::OnSend_R_SEASON_CONDITION(itemID, uniqueIDs);
}

void SeasonSceneProtocol::OnRecv_A_SEASON_CONDITION(PacketRead& in) {
  UsedItemInfo item;
  OnRecoveryAnswered(GProtocol::OnRecv_A_SEASON_CONDITION(in, item), item, kCondition);
}

void SeasonSceneProtocol::OnSend_R_SEASON_STAMINA(int itemID, const std::vector<int>& uniqueIDs) {
  GProtocol::OnSend_R_SEASON_STAMINA(itemID, uniqueIDs);
}

void SeasonSceneProtocol::OnRecv_A_SEASON_STAMINA(PacketRead& in) {
  UsedItemInfo item;
  OnRecoveryAnswered(GProtocol::OnRecv_A_SEASON_STAMINA(in, item), item, kStamina);
}

// Starting a game.

void SeasonSceneProtocol::OnStartAnswered(Result result) {
  constexpr int kNoTicket = 3;
  if (result.server() == kNoTicket) return Alert(StringId{911173});
  if (!result.isServerOK()) return Log::Warning("Season : Season Start Game Error {0}", result.server());
  if (!Succeeded(result)) return;
  scene->OnMatchStart();
  UserBase::Inst().InitPrevExchange();
}

void SeasonSceneProtocol::OnSend_R_SEASON_MATCHSTART(const Season::MatchStartRequest& request) {
  GProtocol::OnSend_R_SEASON_MATCHSTART(request);
}

void SeasonSceneProtocol::OnRecv_A_SEASON_MATCHSTART(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_SEASON_MATCHSTART(in);
  if (result.isOK()) GameSetting::UpdateSetting(SettingType::FailTutorialCount, 0);
  OnStartAnswered(result);
}

void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_MATCHSTART(const Season::MatchStartRequest& request) {
  GProtocol::OnSend_R_SEASON_POSTSEASON_MATCHSTART(request);
}

void SeasonSceneProtocol::OnRecv_A_SEASON_POSTSEASON_MATCHSTART(PacketRead& in) {
  OnStartAnswered(GProtocol::OnRecv_A_SEASON_POSTSEASON_MATCHSTART(in));
}

void SeasonSceneProtocol::OnSend_R_SEASON_ONGAME_LOAD() { GProtocol::OnSend_R_SEASON_ONGAME_LOAD(); }

void SeasonSceneProtocol::OnRecv_A_SEASON_ONGAME_LOAD(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_SEASON_ONGAME_LOAD(in);
  UserBase::Inst().InitPrevExchange();
  if (result == GProtocol::kGameHasEnded) return scene->Go(SubScene::MatchFinish);
  if (Succeeded(result)) scene->OnMatchStart();
}

// The reports of the pennant race.

void SeasonSceneProtocol::OnSend_R_SEASON_MATCHEND() { Insist(GProtocol::OnSend_R_SEASON_MATCHEND()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_MATCHEND(PacketRead& in) {
  SeasonMatchResult info;
  if (Succeeded(GProtocol::OnRecv_A_SEASON_MATCHEND(in, info))) scene->Go(SubScene::MatchResult);
}

void SeasonSceneProtocol::OnSend_R_SEASON_BREAKTIME() { Insist(GProtocol::OnSend_R_SEASON_BREAKTIME()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_BREAKTIME(PacketRead& in) {
  if (!Succeeded(GProtocol::OnRecv_A_SEASON_BREAKTIME(in))) return;
  // Leaving the finish books the round, which has to come before the next one is opened.
  scene->Go(SubScene::SeasonMain);
  scene->OnNextRound(true);
}

void SeasonSceneProtocol::OnSend_N_SEASON_MATCHEND(int league) { GProtocol::OnSend_N_SEASON_MATCHEND(league); }

void SeasonSceneProtocol::OnSend_R_SEASON_REWARD() { Insist(GProtocol::OnSend_R_SEASON_REWARD()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_REWARD(PacketRead& in) {
  if (Succeeded(GProtocol::OnRecv_A_SEASON_REWARD(in))) scene->Go(SubScene::SeasonResult);
}

// The post-season.

void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_INFO() { Insist(GProtocol::OnSend_R_SEASON_POSTSEASON_INFO()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_POSTSEASON_INFO(PacketRead& in) {
  if (Succeeded(GProtocol::OnRecv_A_SEASON_POSTSEASON_INFO(in))) scene->OnNextRound(false);
}

void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_SIMULATION(SeasonSeries seriesType, int sendStartRoundIndex) {
  Insist(GProtocol::OnSend_R_SEASON_POSTSEASON_SIMULATION(seriesType, sendStartRoundIndex));
}

void SeasonSceneProtocol::OnRecv_A_SEASON_POSTSEASON_SIMULATION(PacketRead& in) {
  if (Succeeded(GProtocol::OnRecv_A_SEASON_POSTSEASON_SIMULATION(in))) scene->OnNextRound(true);
}

void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_MATCHEND() {
  Insist(GProtocol::OnSend_R_SEASON_POSTSEASON_MATCHEND());
}

void SeasonSceneProtocol::OnRecv_A_SEASON_POSTSEASON_MATCHEND(PacketRead& in) {
  SeasonMatchResult info;
  if (Succeeded(GProtocol::OnRecv_A_SEASON_POSTSEASON_MATCHEND(in, info))) scene->Go(SubScene::MatchResult);
}

void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_REWARD() {
  Insist(GProtocol::OnSend_R_SEASON_POSTSEASON_REWARD());
}

void SeasonSceneProtocol::OnRecv_A_SEASON_POSTSEASON_REWARD(PacketRead& in) {
  if (Succeeded(GProtocol::OnRecv_A_SEASON_POSTSEASON_REWARD(in))) scene->Go(SubScene::SeasonResult);
}

// Closing a season.

void SeasonSceneProtocol::OnSend_R_SEASON_END() { Insist(GProtocol::OnSend_R_SEASON_END()); }

void SeasonSceneProtocol::OnRecv_A_SEASON_END(PacketRead& in) {
  SeasonSeries series{};
  if (!Succeeded(GProtocol::OnRecv_A_SEASON_END(in, series))) return;
  UserBase::Inst().InitPrevExchange();
  if (series == SeasonSeries::SeasonEnd) {
    SeasonManager::Inst().Cleanup();
    SeasonManager::Inst().OnStatus(SeasonStatus::None);
  } else {
    LogMistake();
  }
  MessageBoxUI::Open({.notiType = NotiType::Notification,
                      .title = StringId{911089},
                      .msg = StringId{911090},
                      .onMsg = [](MsgID id) {
                        if (id != MsgID::None) AppScene::Back();
                      }});
}

void SeasonSceneProtocol::OnSend_R_SEASON_EXIT() { GProtocol::OnSend_R_SEASON_EXIT(); }

void SeasonSceneProtocol::OnRecv_A_SEASON_EXIT(PacketRead& in) {
  if (!GProtocol::OnRecv_A_SEASON_EXIT(in).isOK()) {
    MessageBoxUI::Open({.notiType = NotiType::Alert, .title = StringId{911000}, .msg = StringId{911144}});
    return;
  }
  MessageUI::Active(StringId{911143}, {.activeTime = kBriefly});
  AppScene::ForceLoad(SceneType::MainMenuScene);
}
