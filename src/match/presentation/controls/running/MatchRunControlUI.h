#pragma once

#include "match/presentation/hosts/PlayScreen.h"

/// Sends runners on to a base, or calls them back to one, while the ball is in play.
class MatchRunControlUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override;
};
