#pragma once

#include "app/helpers/ExpireTimer.h"
#include "league/PlayType.h"
#include "modes/season/SeasonSeries.h"

class SeasonScene;

namespace Season {
namespace Auto {

GAME_ENUM(Step, int, None, Entry, RoundCheck, MatchCheck, MatchStart, MatchDoing, MatchResult, MatchResultEx, NextRound)

struct Config {
  /// Automatic play stops after this stage of the season.
  SeasonSeries seriesType = SeasonSeries::PennantRace;
  int maxPlayCount = 2;
  /// Stops on the result of the last game instead of on the home screen after it.
  bool matchResult = false;
  Match::PlayType playType = Match::PlayType::Relay;
  bool playQuick = false;
  int playRoster = 1;
  /// The pause in milliseconds before each step that the user should see.
  int64_t delayTicks = 500;
  /// How many times faster time passes while a match is being started and while its result is shown.
  float timeScale = 3;
  /// For how many seconds the first page of a result is shown.
  float resultViewTime = 2;
  /// Goes on to the next round without the pages of a game's result; `resultViewTime` then has no effect.
  bool isNextRound = true;
  /// Despite their names: if true, automatic play stops when a home run derby or an all-star game is due, so that the
  /// user can play it.
  bool isPlayHRDerby = true, isPlayAllStar = true;
};

/// Shows the user how far automatic play has come.
class IControl {
 public:
  virtual void OnActiveUI(int playCount, int maxCount, Callback<> onBreak) = 0;
  virtual void OnRefreshUI(int playCount, int maxCount) = 0;
  virtual void OnBreakUI() = 0;
  virtual void OnLOG(Step step, const Text& logInfo) = 0;

 protected:
  ~IControl() = default;
};

}  // namespace Auto

/// Plays several games of the season in a row, by doing what the user would do on the season's screens.
class AutoPlayer : public Singleton<AutoPlayer> {
 public:
  /// The control, if any, must last until `Stop`.
  void Play(const Auto::Config& cfg, Auto::IControl* ctrl);
  void Stop();
  /// Stops because the user has asked for it.
  void Break();
  void Update();

  bool isPlaying() const { return step_ != Auto::Step::None; }

  /// Counts the games since `Play`, including the one that is about to begin.
  int curPlayCount = 0;

 private:
  void Next(Auto::Step step);
  void Enter();
  void Execute(SeasonScene& scene);
  void Delay();
  void StopBecause(StringId reason);
  std::optional<StringId> BreakReason() const;
  bool isQuickPlay() const { return autoCfg.playType == Match::PlayType::Relay && autoCfg.playQuick; }

  void CountGame();
  void CheckRound(SeasonScene& scene);
  void StartMatch();
  void TurnResultPage(SeasonScene& scene);

  Auto::Step step_ = Auto::Step::None;
  Auto::Config autoCfg;
  Auto::IControl* autoCtrl = nullptr;
  /// Both run in real time, whatever the time scale.
  ExpireTimer delayTimer, resultTimer;
};

}  // namespace Season
