#pragma once

#include "match/modules/RelayPlayModule.h"

namespace Match {

/// A versus match of the simulation kind: a relay that is computed on this phone and reported to the live-match server.
class NetRelayPlayModule : public RelayPlayModule {
 public:
  void Initialize() override;
  void Destroy() override { gameInfo.mainClient = false; }
  PlayModuleType GetModuleType() const override { return PlayModuleType::NetworkAI; }

 protected:
  void OnEnterTurnEnd() override;
  void OnEnterChangeInningEnd() override;
  void OnEnterGameEnd() override;
};

}  // namespace Match
