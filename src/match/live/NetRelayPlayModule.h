#pragma once

#include "match/modules/RelayPlayModule.h"

namespace Match {

/// A simulated versus match: a relay that this phone computes and reports to the live-match server.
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
