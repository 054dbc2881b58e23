#pragma once

#include "match/modules/RelayPlayModule.h"

namespace Match {

/// A match against another user that this phone simulates, shows as text, and reports to the server that connects the
/// users.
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
