#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class CoachNotice;

/// Names the base that a fielder throws to, also while the ball is still on its way to him. Rings call for a finger
/// where it is worth a throw.
class MatchThrowControlUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnUpdate(StateType state) override;

  void OnThrow_FB() { Throw(Match::BaseType::Base_1); }
  void OnThrow_SB() { Throw(Match::BaseType::Base_2); }
  void OnThrow_TB() { Throw(Match::BaseType::Base_3); }
  void OnThrow_HB() { Throw(Match::BaseType::Base_H); }
  void OnRelay() { Throw(Match::BaseType::Max); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  static void Throw(Match::BaseType base);
  /// False when no base calls.
  bool CallForThrow();

  Ref<Object> button_Relay;
  /// From first base to home.
  std::vector<Ref<Object>> object_Call;
  /// Tells whose turn it is, and that the fielders can throw by themselves.
  Ref<CoachNotice> object_Coach;
};
