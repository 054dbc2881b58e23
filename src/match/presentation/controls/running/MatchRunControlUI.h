#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class CoachNotice;

/// Lets the user send runners on to a base, or call them back to one, while the ball is in play. Rings mark the bases
/// that a runner can still make.
class MatchRunControlUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnUpdate(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  /// The rings from second base on.
  std::vector<Ref<Object>> object_Call;
  Ref<CoachNotice> object_Coach;
};
