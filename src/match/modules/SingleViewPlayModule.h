#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// The computer plays both sides, pitch by pitch, and the user watches.
class SingleViewPlayModule : public SinglePlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::SingleView; }

 protected:
  void OnUpdateBatterAdmission() override;
  void OnUpdatePlayerStatusView() override;
  void OnUpdatePitchAndSteal() override;
  void OnUpdateThrowWait() override;

 private:
  /// Whether the card of pitcher and batter is worth the wait: for a pitcher's first batter, and when a late game hangs
  /// on the next hit.
  bool IsMatchupNews() const;
};

}  // namespace Match
