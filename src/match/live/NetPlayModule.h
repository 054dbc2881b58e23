#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// The user's side of a live match. Where both phones have to agree, it tells the server that a phase of the match
/// (`MatchStatus`) is over, and waits for the server to begin the next one.
class NetPlayModule : public SinglePlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::Network; }
  void OnUpdate(StateType state) override;

 protected:
  void OnUpdateDefenseLineupInfo() override { ReportAfter(defLineupTime, MatchStatus::IntroComplete); }
  void OnEnterBatterAdmission() override;
  void OnUpdatePlayerStatusView() override;
  void OnEnterPitchAndSteal() override;
  void OnUpdatePitchAndSteal() override;
  void OnUpdateThrowWait() override;
  void OnEnterHit() override;
  void OnEnterThrowEnd() override;
  void OnUpdateThrowEnd() override;
  void OnUpdateControl() override;
  void OnEnterTurnEnd() override;
  void OnUpdateTurnEnd() override;
  void OnExitTurnEnd() override;
  void OnUpdateHomeRun() override { ReportAfter(homerunTime, MatchStatus::InPlayEnd); }
  void OnUpdateScore() override { ReportAfter(scoreTime, MatchStatus::ScoreComplete); }
  void OnEnterChangeInningEnd() override {}
  void OnUpdateChangeInningEnd() override { ReportAfter(0, MatchStatus::ChangeInningComplete); }
  void OnEnterChangePlayer() override;
  void OnUpdateChangePlayer() override { ReportAfter(changePlayerTime, MatchStatus::ChangePlayerComplete); }
  void OnEnterPause() override;
  void OnUpdatePause() override;
  void OnUpdateWalkOff() override;

  /// True if this phone tells the server when a phase is over.
  virtual bool isReporting() const { return true; }
  void ReportAfter(float seconds, MatchStatus status);
  /// Tells the server that the match is loaded; false if the server has already sent the match's state.
  bool ReportLoading();
  /// Decides on the pitch that the user has chosen; for the computer's team, picks one.
  void CommitPitch();

  MatchProtocol& matchProtocol = *Instance::matchProtocol;

 private:
  void WatchForAbsence(bool isWaiting);
  /// Reports the runners who stole a base before it was known how the pitch ended. Until then no arrival can be
  /// reported.
  void ReportEarlySteals();

  /// Seconds since the last touch, not counting those in which the user could only wait for the server.
  float idleTime = 0;
};

}  // namespace Match
