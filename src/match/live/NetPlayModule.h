#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// The user's side of a live match. Where both phones have to agree it tells the server that a phase is over, and
/// waits for the server's next event.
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

  /// Whether this phone tells the server when a phase is over.
  virtual bool isReporting() const { return true; }
  void ReportAfter(float seconds, MatchStatus status);
  /// False once the server has set the match up.
  bool ReportLoading();
  /// The computer chooses one at random.
  void CommitPitch();

  MatchProtocol& matchProtocol = *Instance::matchProtocol;

 private:
  void WatchForAbsence(bool isWaiting);
  /// The other phone's word on the pitch may come after a runner has stolen his base. The server books him only now.
  void ReportEarlySteals();

  /// Seconds since the last touch, without those in which he could only wait for the server.
  float idleTime = 0;
};

}  // namespace Match
