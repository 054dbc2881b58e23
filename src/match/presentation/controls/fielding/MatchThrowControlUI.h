#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class CoachNotice;

/// Names the base that the fielder with the ball throws to. The bases call for a finger when he waits for it.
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

  Ref<Object> button_Relay, object_Call;
  /// Tells whose turn it is, and that the fielders can throw by themselves.
  Ref<CoachNotice> object_Coach;
  /// The seconds for which a fielder has waited in this play.
  float hesitation = 0;
};
