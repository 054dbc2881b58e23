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
  /// Seconds for which the camera follows a foul ball into the seats, as on television; 0 for a short one.
  float foulShotTime = 0;
  /// Seconds that the closing shot lasts after the play. Without a window the match does not wait for it.
  float closingTime = 0;
};

}  // namespace Match
