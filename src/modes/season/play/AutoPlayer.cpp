/*
 * Drives the season's screens through a state machine, in place of the user. `Next` changes the
 * step and calls `Enter` at once, for what is done once per step; `Update` then calls `Execute` in
 * frame after frame until the scene that the step waits for is there. A game goes from RoundCheck
 * through MatchCheck, MatchStart, MatchDoing and MatchResult, and perhaps MatchResultEx, to
 * NextRound, which leads back to RoundCheck. A run ends through `Stop`, which also brings back the
 * normal time scale and lets go of the control.
 */
#include "modes/season/play/AutoPlayer.h"

#include "app/frame/GameSetting.h"
#include "match/core/DataManager.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/aftergame/SeasonMatchResultScene.h"
#include "modes/season/aftergame/SeasonMatchResultSceneUI.h"
#include "modes/season/messages/MatchStartMessages.h"
#include "modes/season/play/SeasonMatchStart.h"
#include "modes/season/scene/SeasonScene.h"

namespace Season {

using Auto::Step;
using Stage = SeasonSubScene::Type;

namespace {

bool IsScene(Stage type) { return SeasonScene::Current() && SeasonScene::Current()->IsIn(type); }
// These steps act only once `delayTimer` has run out; the others act in the first update that
// finds the right scene.
bool IsDelayed(Step step) { return step == Step::MatchStart || step == Step::MatchResultEx || step == Step::NextRound; }
bool IsHurried(Step step) {
  return step == Step::MatchStart || step == Step::MatchResult || step == Step::MatchResultEx;
}

}  // namespace

void AutoPlayer::Play(const Auto::Config& cfg, Auto::IControl* ctrl) {
  GameSetting::IsAutoPlaying = true;
  autoCfg = cfg;
  autoCtrl = ctrl;
  curPlayCount = 0;
  // The control is told before the first step, because `Next` can run straight through to `Stop`,
  // and `OnBreakUI` must not come before `OnActiveUI`.
  if (autoCtrl) autoCtrl->OnActiveUI(0, cfg.maxPlayCount, [this] { Break(); });
  Next(Step::Entry);
}

void AutoPlayer::Stop() {
  GameSetting::IsAutoPlaying = false;
  Next(Step::None);
  // The member is cleared before the call, so a second `Stop` does not reach the control again.
  if (autoCtrl) std::exchange(autoCtrl, nullptr)->OnBreakUI();
}

void AutoPlayer::Break() {
  constexpr StringId kWasStopped{911210};
  if (isPlaying()) StopBecause(kWasStopped);
}

void AutoPlayer::StopBecause(StringId reason) {
  // The reason is reported first, because `Stop` resets the step and lets go of the control.
  if (autoCtrl) autoCtrl->OnLOG(step_, reason);
  Stop();
}

void AutoPlayer::Delay() { delayTimer.Active(double(autoCfg.delayTicks) / 1000); }

// The old step's speed is undone before the new one's is set, so going from MatchStart to
// MatchDoing returns to normal speed. `Enter` must come last, as it may call `Next` again.
void AutoPlayer::Next(Step step) {
  if (step == step_) return;
  if (IsHurried(step_)) Time::scale = 1;
  step_ = step;
  if (IsHurried(step_)) Time::scale = autoCfg.timeScale;
  Delay();
  Enter();
}

void AutoPlayer::Update() {
  if (!isPlaying()) return;
  // The season was given up or left.
  if (!season().isValid()) return Stop();
  SeasonScene* scene = SeasonScene::Current();
  if (!scene || (IsDelayed(step_) && !delayTimer.isExpire())) return;
  Execute(*scene);
  Delay();
}

std::optional<StringId> AutoPlayer::BreakReason() const {
  constexpr StringId kStopsForDerby{911164}, kStopsForAllStars{911804}, kStopsForStage{911165}, kHasFinished{911166};
  if (autoCfg.isPlayHRDerby && season().isPlayHRDerby()) return kStopsForDerby;
  if (autoCfg.isPlayAllStar && season().isPlayAllStar()) return kStopsForAllStars;
  if (season().seriesType() > autoCfg.seriesType) return kStopsForStage;
  // The scene matters here, because the count already equals the maximum at RoundCheck, when the
  // last game has yet to begin.
  bool showsLastResult = autoCfg.matchResult && curPlayCount == autoCfg.maxPlayCount && IsScene(Stage::MatchResult);
  // With a maximum of 2, the second game raises the count to 2 and is still played; the next game
  // that waits raises it to 3, which ends the run.
  if (curPlayCount > autoCfg.maxPlayCount || showsLastResult) return kHasFinished;
  return {};
}

void AutoPlayer::Enter() {
  constexpr StringId kNoSeason{911167};
  switch (step_) {
    case Step::Entry:
      return season().isValid() ? Next(Step::RoundCheck) : StopBecause(kNoSeason);
    case Step::RoundCheck:
      // The game is counted first, since `BreakReason` compares the new count with the maximum.
      CountGame();
      [[fallthrough]];
    case Step::MatchResult:
      if (std::optional<StringId> reason = BreakReason()) StopBecause(*reason);
      return;
    case Step::MatchResultEx:
      resultTimer.Active(autoCfg.resultViewTime);
      if (!IsScene(Stage::MatchResult)) Next(Step::NextRound);
      return;
    case Step::NextRound:
      // After a game, this leaves the result pages and moves the season on. After a day off, it moves on by itself.
      if (IsScene(Stage::MatchResult)) SeasonScene::Current()->OnNextRound(true);
      return;
    default:
      return;
  }
}

void AutoPlayer::Execute(SeasonScene& scene) {
  constexpr StringId kStopsForTicket{911168}, kSeeTheEnd{911174};
  bool isHome = scene.IsIn(Stage::SeasonMain), showsResult = scene.IsIn(Stage::MatchResult);
  switch (step_) {
    case Step::RoundCheck:
      if (isHome) CheckRound(scene);
      return;
    case Step::MatchCheck:
      if (!isHome) return;
      // The ticket is only checked here; `StartMatch` looks it up again after the delay.
      return SeasonMatchStart::TicketFor(isQuickPlay()) ? Next(Step::MatchStart) : StopBecause(kStopsForTicket);
    case Step::MatchStart:
      if (isHome) StartMatch();
      return;
    case Step::MatchDoing:
      if (showsResult) Next(Step::MatchResult);
      return;
    case Step::MatchResult:
      if (showsResult) Next(autoCfg.isNextRound ? Step::NextRound : Step::MatchResultEx);
      return;
    case Step::MatchResultEx:
      return TurnResultPage(scene);
    case Step::NextRound:
      if (isHome) return Next(Step::RoundCheck);
      if (scene.IsIn(Stage::SeasonResult) || scene.IsIn(Stage::SeasonFinish)) StopBecause(kSeeTheEnd);
      return;
    default:
      return;
  }
}

void AutoPlayer::CountGame() {
  // A day off, or a game that is no longer waiting to start, uses up none of `maxPlayCount`.
  if (!season().seasonInfo.isMatchWaiting() || !season().GetUserMatchPlay()) return;
  ++curPlayCount;
  if (autoCtrl) autoCtrl->OnRefreshUI(curPlayCount, autoCfg.maxPlayCount);
}

void AutoPlayer::CheckRound(SeasonScene& scene) {
  if (!season().seasonInfo.isMatchWaiting()) {
    Net::GProtocol::OnSend_R_SEASON_ONGAME_LOAD();
    return Next(Step::MatchDoing);
  }
  if (season().GetUserMatchPlay()) return Next(Step::MatchCheck);
  scene.Go(Stage::MatchFinish);
  Next(Step::NextRound);
}

void AutoPlayer::StartMatch() {
  constexpr StringId kNoQuickTicket{911068};
  Match::DataManager& game = *season().matchDataMgr;
  // `Request` reads both team ids from this match data, so they must be filled in before it is
  // called.
  if (game.homeTeamID() == 0 || game.awayTeamID() == 0) season().ApplyMatchStart();
  game.playType = autoCfg.playType;
  game.playQuick = autoCfg.playQuick;
  game.moduleType = Utility::GetModuleType(autoCfg.playType);

  std::optional<int> ticket = SeasonMatchStart::TicketFor(isQuickPlay());
  if (!ticket) return StopBecause(kNoQuickTicket);
  SeasonMatchStart::Request(autoCfg.playRoster, autoCfg.playType, Match::PlayPart::All, 0, *ticket);
  Next(Step::MatchDoing);
}

void AutoPlayer::TurnResultPage(SeasonScene& scene) {
  using Page = ResultPagesUI::Page;
  auto result = scene.Shown<SeasonMatchResultScene>();
  Ref<SeasonMatchResultSceneUI> pages = result ? result->matchResultUI : nullptr;
  if (!pages || pages->resultPage() == Page::RewardView) return Next(Step::NextRound);
  // Only ResultView waits for `resultTimer`. With `delayTicks` at 500, the pages after it turn
  // about every half second, as each update that acts restarts the delay.
  if (pages->resultPage() != Page::ResultView || resultTimer.isExpire()) pages->OnNextPage();
}

}  // namespace Season
