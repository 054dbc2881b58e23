#pragma once

#include "match/presentation/hosts/PlayScreen.h"

/// The popup in which the user changes his lineup during a match.
// Partial: only what its host wires.
class MatchPlayerChangeUI : public PlayScreen {
 public:
  Callback<> onClose;
};
