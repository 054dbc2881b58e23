#pragma once

#include "match/presentation/hosts/PlayScreen.h"

/// Names the base that the fielder with the ball throws to.
class MatchThrowControlUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

  void OnThrow_FB() { Throw(Match::BaseType::Base_1); }
  void OnThrow_SB() { Throw(Match::BaseType::Base_2); }
  void OnThrow_TB() { Throw(Match::BaseType::Base_3); }
  void OnThrow_HB() { Throw(Match::BaseType::Base_H); }
  void OnRelay() { Throw(Match::BaseType::Max); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  static void Throw(Match::BaseType base);

  Ref<Object> button_Relay;
};
