#pragma once

#include "economy/gacha/EffectCardDraft.h"
#include "ui/boxes/NotOpenYet.h"
#include "user/results/DraftSelectInfo.h"

/// Shows a pack from which the user picks.
// Partial: only the entry that other screens call.
class EffectCardDraft_SE {
 public:
  static void Open(const Net::DraftSelectInfo& /*info*/, const Ptr<PlayerBase>& selCard) {
    if (!selCard) return ShowNotOpenYet();
    EffectCardDraft::Open(std::vector{selCard});
  }
};
