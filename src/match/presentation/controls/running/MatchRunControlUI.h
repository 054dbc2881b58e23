#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class CoachNotice;

/// Sends runners on to a base, or calls them back to one, while the ball is in play. A ring calls for a finger on each
/// base that a runner can still make.
class MatchRunControlUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnUpdate(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  /// From second base on.
  std::vector<Ref<Object>> object_Call;
  Ref<CoachNotice> object_Coach;
};
