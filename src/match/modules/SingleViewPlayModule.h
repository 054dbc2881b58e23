#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// The computer plays both sides, pitch by pitch, and the user watches.
class SingleViewPlayModule : public SinglePlayModule {
 public:
  bool Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::SingleView; }

 protected:
  void OnUpdatePlayerStatusView() override;
  void OnUpdatePitchAndSteal() override;
  void OnUpdateThrowWait() override;
};

}  // namespace Match
