/*
 * Steers the season from one sub-scene to the next by the status that the season manager holds.
 * `AdjustScene` picks the sub-scene for that status when the scene starts, so the season resumes
 * where it stood. After a round, `OnNextRound` opens the next one, if need be after moving to the
 * round that the server has named. A match start leads to the ballpark or, for a quick game, to a
 * simulation after a toast. Failures end in `GiveUp`, which drops the season and returns to the
 * main menu.
 */
#include "modes/season/scene/SeasonScene.h"

#include "app/frame/Assert.h"
#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/tables/constants/SystemDefineTBL.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "match/core/DataManager.h"
#include "match/core/GameData.h"
#include "modes/season/SeasonLog.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/allstar/AllStarMessages.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HRDerbyMessages.h"
#include "modes/season/derby/screens/SeasonHRDerbyBoxes.h"
#include "modes/season/home/SeasonMainScene.h"
#include "modes/season/messages/MatchStartMessages.h"
#include "modes/season/messages/PostSeasonMessages.h"
#include "modes/season/messages/SeasonInfoMessages.h"
#include "modes/season/scene/SeasonSceneUI.h"
#include "net/Refuse.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/WaitingUI.h"
#include "user/UserBase.h"

SCENE("SeasonScene", SeasonScene)

using Type = SeasonSubScene::Type;

namespace {

/// False if the user's club is out of the post-season, has a bye, or has won its series while others still play.
bool UserPlaysThisRound() {
  if (season().isPennantRace()) return true;
  auto series = season().postSeason.FindScheduleByUserMatch(season().seriesType());
  // While the user's own series goes on, the first test is enough. Once it has ended, the answer
  // depends on whether the whole stage has ended, too.
  return series && (!series->isSeriesEnding() || season().postSeason.IsSeriesEnding(season().seriesType()));
}

/// True if the user left before the last of the pages after a round. The season is then not yet at the round that the
/// server has named.
bool IsBehindTheServer() {
  const SeasonInfo& info = season().seasonInfo;
  return info.nextSeriesType != info.seriesType || info.nextRoundIndex != info.roundIndex();
}

void SelectMatch(Match::PlayModuleType module) {
  GameData::OnMatchMode(Match::GameMode::Season);
  season().matchDataMgr->moduleType = module;
}

void GoToTheBallpark() {
  AppScene::Load(SceneType::GamePlayScene);
  AppSound::StopBGMSound();
}

}  // namespace

// Null while another kind of scene is open, so handlers of late answers have to check it.
SeasonScene* SeasonScene::Current() { return dynamic_cast<SeasonScene*>(AppScene::scene()); }

void SeasonScene::GiveUp() {
  constexpr StringId kCouldNotGoOn{911211};
  WaitingUI::Break();
  MessageUI::Active(kCouldNotGoOn, {.activeTime = 5, .isAlert = true, .isSkip = false});
  season().Cleanup();
  // With `None`, `AdjustScene` loads the season from the start the next time, provided that it is
  // no longer loaded.
  season().OnStatus(SeasonStatus::None);
  AppScene::ForceLoad(SceneType::MainMenuScene);
}

// On false the season has already been given up, so callers must return without touching it
// further.
bool SeasonScene::Succeeded(Net::Result answer) {
  if (answer.isOK()) return true;
  Log::Error("[SEASON] a message has failed with {0}", answer.ToString());
  GiveUp();
  return false;
}

void SeasonScene::Insist(Net::Result sent) {
  // `Locked` is the one result besides success that doesn't end the season.
  if (sent != Net::Result::Locked) Succeeded(sent);
}

void SeasonScene::OnMoveMain(MsgID id) {
  if (id != MsgID::None) AppScene::Load(SceneType::MainMenuScene);
}

void SeasonScene::OnMatchEnd(Net::Result answer, const Net::SeasonMatchResult& info) {
  SeasonScene* scene = Current();
  // The answer may come after the user has left the season. There is no scene to move on then, and
  // only the money on display is refreshed.
  if (!scene || !season().isValid()) return MainTopUI::RefreshMyMoney();
  if (!Succeeded(answer)) return;
  SeasonLog::MatchEnd(info);
  scene->Go(Type::MatchResult);
}

void SeasonScene::OnStart() {
  Open(UI::SeasonScene, "Season/SeasonSceneUI");
  // Has to come before `AdjustScene`, which already switches sub-scenes.
  sceneMgr.Initialize(*this);
  Config::OnGameMaxInning(GameCommonTBL::GetData(GameCommonData::Season_GamePlay_MaxInning));
  AdjustScene();
}

SeasonMainScene* SeasonScene::home() const { return Shown<SeasonMainScene>().get(); }

void SeasonScene::AdjustScene() {
  using enum SeasonStatus;
  switch (season().status) {
    case None:
    case Create:
      if (!season().isLoaded()) {
        // `SeasonLoadScene::Enter` chooses its request by the status and would ask for nothing if
        // it were still `None`.
        season().OnStatus(Load_Info);
        return Go(Type::SeasonLoad);
      }
      season().RefreshAwardPlayers(true);
      return IsBehindTheServer() ? OnNextRound(true) : GoHome();
    case Load_Info:
    case Load_MyRecord:
    case Load_AIRecord:
    case Load_Schedule:
      return Go(Type::SeasonLoad);
    case Playing:
    case HRDerbyStart:
    case HRDerbyPlaying:
      return Go(Type::SeasonMain);
    case Result:
      return Go(Type::SeasonResult);
    case Ending:
      return Insist(Net::GProtocol::OnSend_R_SEASON_END());
    case MatchFinish:
      return Go(Type::MatchFinish);
    case MatchResult:
    case MatchResultEx:
      return Go(Type::MatchResult);
    case HRDerbyFinish:
      return Go(Type::HRDerbyFinish);
    case HRDerbyResult:
      return Go(Type::HRDerbyResult);
    default:
      return Log::Error("[SEASON] status({0}) none!!", season().status);
  }
}

void SeasonScene::GoHome() {
  season().OnStatus(SeasonStatus::Playing);
  Go(Type::SeasonMain);
}

// `isReset` tells whether the season must first move to the round that the server has named. If it
// is false, the season already stands there.
void SeasonScene::OnNextRound(bool isReset) {
  SeasonSeries series = season().seriesType();
  if (series == SeasonSeries::SeriesResult) return Go(Type::SeasonFinish);
  if (series > SeasonSeries::SeriesResult) LogMistake(Format("{0}", series));
  season().RefreshMissionInfo();
  season().RefreshAwardPlayers(false);

  // The pennant race's result has no round to open, so the user just goes home.
  if (!isReset && series == SeasonSeries::PennantResult) return GoHome();
  if (!isReset || MoveOn()) OpenRound();
}

// Returns true only if a round is left to open. On false it has already changed the scene or asked
// the server for the post-season.
bool SeasonScene::MoveOn() {
  using enum SeasonSeries;
  const SeasonInfo& info = season().seasonInfo;
  // Copied first, because `info` refers to the season's own data, which `Reset` is about to move
  // to the next round.
  SeasonSeries from = info.seriesType, to = info.nextSeriesType;
  season().Reset(to, info.nextRoundIndex, SeasonMatchStatus::Waiting);

  if (from == PennantRace && to == PennantResult) {
    season().missionMgr.NewMissionClear();
    GoHome();
  } else if (from == PennantResult && info.isHasPostSeason) {
    Insist(Net::GProtocol::OnSend_R_SEASON_POSTSEASON_INFO());
  } else if (from == PennantResult || to == SeriesResult) {
    if (from == PennantResult && to != SeasonResult) LogMistake(Format("{0}", to));
    Go(Type::SeasonFinish);
  } else {
    // True only for a step to the very next series. Another round of the same series has `from`
    // equal to `to`, skips this block and just opens the round.
    if (from >= PostSeason_C && to <= PostSeason_S && ToInt(to) == ToInt(from) + 1) {
      App::Utility::Assert(info.isHasPostSeason);
      season().ApplyNextSeries(to);
    }
    return true;
  }
  return false;
}

void SeasonScene::OpenRound() {
  // The others play on without the user, so the round goes to `SeriesFinish` instead of home.
  if (!UserPlaysThisRound()) return Go(Type::SeriesFinish);
  if (season().ApplyNextRound()) return GoHome();
  LogMistake();
  GiveUp();
}

void SeasonScene::OnStartAnswered(Net::Result result) {
  constexpr StringId kNoTicketLeft{911173};
  // Must come before `Succeeded`: a refusal by the server only shows a box and keeps the season,
  // whereas other failures give it up.
  if (!result.isServerOK()) return RefuseInBox(result, {{Net::GProtocol::MatchStartRefusal::NoTicket, kNoTicketLeft}});
  if (!Succeeded(result)) return;
  OnMatchStart();
  UserBase::Inst().InitPrevExchange();
}

void SeasonScene::OnMatchStart() {
  constexpr StringId kPlayingQuickGame{911177};
  season().OnStatus(SeasonStatus::Playing);
  season().OnMatchStatus(SeasonMatchStatus::Playing);
  // The play type chosen for this match decides its module, which is set before either way of
  // playing begins.
  SelectMatch(Season::Utility::GetModuleType(season().matchDataMgr->playType));
  if (!season().isQuickPlay()) return GoToTheBallpark();
  Announce(kPlayingQuickGame, true, Type::MatchSimul);
}

void SeasonScene::Announce(StringId text, bool mayBeSkipped, Type next) {
  MessageUI::Active(text, {.activeTime = SystemDefine::SeasonAutoStartDelay, .isSkip = mayBeSkipped});
  Start(GoAfterToast(next));
}

// Waits for the toast itself, because the toast's callback is lost if another one takes its place.
Routine SeasonScene::GoAfterToast(Type next) {
  while (MessageUI::main->isActive()) co_await NextFrame{};
  // The season may have been given up while the toast was showing.
  if (season().isValid()) Go(next);
}

void SeasonScene::OnHRDerbyOpen() { SeasonHRDerbyStartBoxUI::Open({this, &SeasonScene::OnHRDerbyAnswer}); }

void SeasonScene::OnHRDerbyAnswer() {
  const auto& derby = season().events.hrDerbyMgr->info;
  if (derby.isWaiting()) return OnHRDerbyStart();
  // A derby that is already under way is asked for from the server instead of being started anew.
  if (derby.isPlaying()) return void(Net::GProtocol::OnSend_R_SEASON_HRDERBY_LOAD());
  App::Utility::Assert(false);
}

void SeasonScene::OnHRDerbyStart() {
  season().OnStatus(SeasonStatus::HRDerbyPlaying);
  SelectMatch(Match::PlayModuleType::HomerunDerby);
  // A quick derby is left to its own sub-scene; only a played one is set up here and loads the
  // ballpark.
  if (season().isQuickHRDerby) return Go(Type::HRDerbySimul);
  season().events.hrDerbyMgr->OnHRDerbyStart(*season().matchDataMgr, season().seasonInfo);
  GoToTheBallpark();
}

void SeasonScene::OnAllStarBreak() {
  constexpr StringId kIsCalledOff{911805};
  MessageUI::Active(kIsCalledOff, {.activeTime = 3});
  Net::GProtocol::OnSend_N_SEASON_ALLSTAR_SKIP();
  // Moves past the cancelled day at once, without waiting for an answer to the message above.
  season().ApplyNextRound();
  Go(Type::SeasonMain);
}
