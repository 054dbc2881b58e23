#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// The computer plays both sides, pitch by pitch, while the user watches.
class SingleViewPlayModule : public SinglePlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::SingleView; }

 protected:
  void OnUpdatePlayerStatusView() override;
  void OnUpdatePitchAndSteal() override;
  void OnUpdateThrowWait() override;
  void OnUpdateControl() override;
  void OnEnterTurnEnd() override;
  void OnUpdateTurnEnd() override;
  float UntilFoulIsSeen() const override;

 private:
  /// Seconds for which the camera follows a foul ball into the seats, as on television; 0 if the ball comes down too
  /// soon.
  float foulShotTime = 0;
  /// Seconds for which the match stays with the end of a play before it goes on. If the game runs without a window, it
  /// goes on at once.
  float closingTime = 0;
};

}  // namespace Match
