#pragma once

#include "match/live/NetPlayModule.h"

namespace Match {

/// A live match that the user watches, while the computer plays their team. `GameInfo::mainClient` says which of the
/// two phones does the computer's part.
class NetViewPlayModule : public NetPlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::NetworkView; }

 protected:
  bool isReporting() const override { return gameInfo.mainClient; }
  void OnUpdatePitchAndSteal() override;
  void OnUpdateThrowEnd() override;
};

}  // namespace Match
