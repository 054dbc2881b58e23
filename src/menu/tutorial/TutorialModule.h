#pragma once

#include "match/modules/SinglePlayModule.h"

class TutorialAction_InGame;
class TutorialUI;

namespace Match {

/// The match of the tutorial. At certain moments of play it shows the next step of the script, and pauses the match for
/// it if necessary.
class TutorialModule : public SinglePlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::Tutorial; }
  void OnUpdate(StateType state) override;

 private:
  void OnEnterPlayerStatusView() override;
  void OnEnterPitchAndSteal() override;
  void OnUpdateThrow() override;
  void OnEnterTurnEnd() override;
  void OnEnterChangeInning() override;
  void OnEnterGameEnd() override;

  void SetStatForceData(const Team& team, bool isAway);
  void StopForNextStep();
  bool IsBallHeldBy(E_PLAYER_POSITION fielder) const;
  bool IsRunnerAtThird() const;

  Ref<TutorialUI> tutorialUI;
  Ref<TutorialAction_InGame> tutorialAction;
  bool hasThrownToFirst = false;
};

}  // namespace Match
