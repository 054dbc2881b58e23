#pragma once

#include "match/live/NetPlayModule.h"

namespace Match {

/// A live match that the user watches, while the computer plays their team on the phone that is the main client.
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
