#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class CoachNotice;

/// Lets the user choose the base to which a fielder throws, even while the ball is still on its way to him. Rings mark
/// the bases that are worth a throw.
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
  /// Shows the rings; false if no base is worth a throw.
  bool CallForThrow();

  Ref<Object> button_Relay;
  /// The rings from first base to home.
  std::vector<Ref<Object>> object_Call;
  /// Tells users that it is their turn, and that the fielders can also throw by themselves.
  Ref<CoachNotice> object_Coach;
};
