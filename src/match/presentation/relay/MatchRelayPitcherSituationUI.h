#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class ClipPlayer;
class MatchPitcherSituationItem;

/// Shows the pitcher under his team's name.
class MatchRelayPitcherSituationUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override { return Match::IsDuringHalf(state); }
  void Apply() override;

  Ref<MatchPitcherSituationItem> item_relayPitcher;
  Ref<ClipPlayer> animation;
  /// Where the card stands while the away team is in the field, and while the home team is.
  Ref<Object> go_Away, go_Home;
};
