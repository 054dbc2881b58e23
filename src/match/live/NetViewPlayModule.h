#pragma once

#include "match/live/NetPlayModule.h"

namespace Match {

/// The user watches a live match while the computer plays his team, on whichever phone is the main client.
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
