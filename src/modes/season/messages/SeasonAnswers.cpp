/*
 * Takes the server's answers for the season scene and decides what the player sees next. Each
 * handler lets the matching `OnRecv` function read the packet and update the season, then changes
 * the stage, refreshes a screen or shows a refusal. Loading runs through several answers that go
 * to the same `SeasonLoad` stage; the season status set by the `OnRecv` functions tells how far it
 * has come.
 */
#include "app/frame/AppScene.h"
#include "app/frame/Assert.h"
#include "app/frame/GameSetting.h"
#include "economy/items/ItemResults.h"
#include "gamelog/LogSystem.h"
#include "modes/results/MatchResults.h"
#include "modes/season/SeasonLog.h"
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
#include "net/Refuse.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

using namespace Net;
using Stage = SeasonSubScene::Type;

// Finding, creating and loading a season.

SCENE_ANSWER(SeasonScene, A_SEASON_INFO) {
  Result result = GProtocol::OnRecv_A_SEASON_INFO(in);
  // The two client codes have to be caught before `Succeeded`, as they are not failures to show
  // but forks in the path. A season that is over gets closed, and without a season the list of
  // levels is fetched for creating one.
  if (result.client() == GProtocol::kSeasonIsOver) return SeasonScene::Insist(GProtocol::OnSend_R_SEASON_END());
  if (result.client() == GProtocol::kNoSeason) return SeasonScene::Insist(GProtocol::OnSend_R_SEASON_LIST());
  if (SeasonScene::Succeeded(result)) scene->Go(Stage::SeasonLoad);
}

SCENE_ANSWER(SeasonScene, A_SEASON_LIST) {
  if (SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_LIST(in))) scene->Go(Stage::SeasonCreate);
}

SCENE_ANSWER(SeasonScene, A_SEASON_START) {
  constexpr StringId kNotYet{911234};
  Result result = GProtocol::OnRecv_A_SEASON_START(in);
  // Three outcomes are told apart here: the server's `TooEarly`, which has its own text and leads
  // back to the main screen; any other refusal by the server; and a failure found by the client,
  // such as an unknown level or club, which `Succeeded` deals with.
  if (result == GProtocol::SeasonStartRefusal::TooEarly) {
    MessageBoxUI::Open({.msg = kNotYet, .onMsg = &SeasonScene::OnMoveMain});
  } else if (!result.isServerOK()) {
    Refuse(result);
  } else if (SeasonScene::Succeeded(result)) {
    scene->Go(Stage::SeasonMain);
    UserBase::Inst().InitPrevExchange();
    const SeasonManager& season = SeasonManager::Inst();
    // Level and year come from the season that `OnRecv_A_SEASON_START` has just set up, so this
    // can't be logged earlier.
    Log::LogSystem::OnSend_SeasonStart_Log(season.seasonLevel(), season.seasonYear());
  }
}

SCENE_ANSWER(SeasonScene, A_SEASON_RECORD_I) {
  // The same stage as after `A_SEASON_INFO`, but the status is now `Load_AIRecord`.
  if (SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_RECORD_I(in))) scene->Go(Stage::SeasonLoad);
}

SCENE_ANSWER(SeasonScene, A_SEASON_RECORD_AI) {
  // The records of the computer teams come in several packets. The function returns true for the
  // last one, so the stage changes once.
  if (GProtocol::OnRecv_A_SEASON_RECORD_AI(in)) scene->Go(Stage::SeasonLoad);
}

// What the home screen asks for.

SCENE_ANSWER(SeasonScene, A_SEASON_ROUND) {
  // The schedule is redrawn once, after the last packet, and only if the home screen exists.
  if (GProtocol::OnRecv_A_SEASON_ROUND(in) && scene->home()) scene->home()->RefreshMatchSchduleUI();
}

SCENE_ANSWER(SeasonScene, A_SEASON_MISSION_LIST) {
  GProtocol::OnRecv_A_SEASON_MISSION_LIST(in);
  // The result isn't looked at: the missions are redrawn even if they couldn't be built.
  if (scene->home()) scene->home()->RefreshSeasonMissionUI();
}

static void OnRecovered(const UsedItemInfo& item, StringId text) {
  // A recovery without a used item leaves the id at 0 or below; then there is no item use to log,
  // but the message still appears.
  if (item.itemID > 0) {
    UserBase::Inst().InitPrevExchange();
    Log::LogSystem::OnSend_ItemUse_Log(item.effectCategory, std::to_string(item.uID), item.usedCount, item.remainCount);
  }
  if (auto box = SeasonLineupViewBoxUI::Refresh()) box->ApplyPlayers();
  MessageUI::Active(text, {.activeTime = 1});
}

SCENE_ANSWER(SeasonScene, A_SEASON_CONDITION) {
  using enum GProtocol::RecoveryRefusal;
  constexpr StringId kImproved{911195}, kTooFewItems{911197}, kNotNeeded{911198};
  UsedItemInfo item;
  Result result = GProtocol::OnRecv_A_SEASON_CONDITION(in, item);
  // The refusals listed here get their own texts. The codes are shared with the stamina answer,
  // while the texts differ.
  result.isOK() ? OnRecovered(item, kImproved)
                : RefuseInBox(result, {{TooFewItems, kTooFewItems}, {NotNeeded, kNotNeeded}});
}

SCENE_ANSWER(SeasonScene, A_SEASON_STAMINA) {
  using enum GProtocol::RecoveryRefusal;
  constexpr StringId kRestored{911196}, kTooFewItems{911199}, kNotNeeded{911200};
  UsedItemInfo item;
  Result result = GProtocol::OnRecv_A_SEASON_STAMINA(in, item);
  result.isOK() ? OnRecovered(item, kRestored)
                : RefuseInBox(result, {{TooFewItems, kTooFewItems}, {NotNeeded, kNotNeeded}});
}

// Starting a game.

SCENE_ANSWER(SeasonScene, A_SEASON_MATCHSTART) {
  Result result = GProtocol::OnRecv_A_SEASON_MATCHSTART(in);
  // Only a started pennant race game resets this counter; the post-season handler below leaves it
  // as it is.
  if (result.isOK()) GameSetting::UpdateSetting(SettingType::FailTutorialCount, 0);
  // `OnStartAnswered` gets refusals too, so the scene must handle both outcomes.
  scene->OnStartAnswered(result);
}

SCENE_ANSWER(SeasonScene, A_SEASON_POSTSEASON_MATCHSTART) {
  Result result = GProtocol::OnRecv_A_SEASON_POSTSEASON_MATCHSTART(in);
  scene->OnStartAnswered(result);
}

SCENE_ANSWER(SeasonScene, A_SEASON_ONGAME_LOAD) {
  Result result = GProtocol::OnRecv_A_SEASON_ONGAME_LOAD(in);
  UserBase::Inst().InitPrevExchange();
  // This looks at the server's code alone, so the restart is logged even if the client part of the
  // result reports something else.
  if (result.isServerOK()) SeasonLog::MatchReStart();
  // A game that has already ended can't be resumed, so the scene goes straight to its finish. This
  // has to be tested before `Succeeded`.
  if (result == GProtocol::kGameHasEnded) return scene->Go(Stage::MatchFinish);
  if (SeasonScene::Succeeded(result)) scene->OnMatchStart();
}

// The pennant race: the end of a game, a day off, and the rewards.

SCENE_ANSWER(SeasonScene, A_SEASON_MATCHEND) {
  SeasonMatchResult info;
  Result result = GProtocol::OnRecv_A_SEASON_MATCHEND(in, info);
  // The result is passed on unchecked, and `info` may still be in its initial state if the answer
  // was refused.
  SeasonScene::OnMatchEnd(result, info);
}

SCENE_ANSWER(SeasonScene, A_SEASON_BREAKTIME) {
  // On failure the scene stays in its stage and no round is opened.
  if (!SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_BREAKTIME(in))) return;
  // Leaving the `MatchFinish` stage adds the round's results, which has to come before the next round is opened.
  scene->Go(Stage::SeasonMain);
  scene->OnNextRound(true);
}

SCENE_ANSWER(SeasonScene, A_SEASON_REWARD) {
  if (SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_REWARD(in))) scene->Go(Stage::SeasonResult);
}

// The post-season.

SCENE_ANSWER(SeasonScene, A_SEASON_POSTSEASON_INFO) {
  if (SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_POSTSEASON_INFO(in))) scene->OnNextRound(false);
}

SCENE_ANSWER(SeasonScene, A_SEASON_POSTSEASON_SIMULATION) {
  if (SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_POSTSEASON_SIMULATION(in))) scene->OnNextRound(true);
}

SCENE_ANSWER(SeasonScene, A_SEASON_POSTSEASON_MATCHEND) {
  SeasonMatchResult info;
  Result result = GProtocol::OnRecv_A_SEASON_POSTSEASON_MATCHEND(in, info);
  SeasonScene::OnMatchEnd(result, info);
}

SCENE_ANSWER(SeasonScene, A_SEASON_POSTSEASON_REWARD) {
  if (SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_POSTSEASON_REWARD(in))) scene->Go(Stage::SeasonResult);
}

// Closing a season.

SCENE_ANSWER(SeasonScene, A_SEASON_END) {
  constexpr StringId kTitle{911089}, kIsOver{911090};
  // `OnRecv_A_SEASON_END` sets this only on success, so it starts with a defined value.
  SeasonSeries series{};
  if (!SeasonScene::Succeeded(GProtocol::OnRecv_A_SEASON_END(in, series))) return;
  UserBase::Inst().InitPrevExchange();
  // The log reads the season, so it has to be written before `Cleanup` below.
  Log::LogSystem::OnSend_SeasonEnd_Log(SeasonManager::Inst());
  if (series == SeasonSeries::SeasonEnd) {
    SeasonManager::Inst().Cleanup();
    SeasonManager::Inst().OnStatus(SeasonStatus::None);
  } else {
    // For any other series the season is kept, but the player still gets the box and can leave.
    LogMistake();
  }
  MessageBoxUI::Open({.title = kTitle, .msg = kIsOver, .onMsg = [](MsgID id) {
                        if (id != MsgID::None) AppScene::Load(SceneType::MainMenuScene);
                      }});
}

SCENE_ANSWER(SeasonScene, A_SEASON_EXIT) {
  constexpr StringId kTitle{911000}, kNotNow{911144}, kLeft{911143};
  Result result = GProtocol::OnRecv_A_SEASON_EXIT(in);
  // `kAnyOther` gives every refusal the same text.
  if (!result.isOK()) return RefuseInBox(result, {{kAnyOther, kNotNow}}, kTitle);
  MessageUI::ActiveBriefly(kLeft);
  // The season has been cleaned up by now, whether or not its scene is still there; the main menu
  // is loaded only if it is.
  if (scene) AppScene::ForceLoad(SceneType::MainMenuScene);
}
