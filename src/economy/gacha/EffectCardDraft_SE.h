#pragma once

#include "app/frame/NotOpenYet.h"
#include "economy/gacha/EffectCardDraft.h"
#include "net/user/results/DraftSelectInfo.h"

/// Shows a pack from which the user picks.
class EffectCardDraft_SE {
 public:
  static void Open(const Net::DraftSelectInfo& /*info*/, const Ptr<PlayerBase>& selCard) {
    if (!selCard) return ShowNotOpenYet();
    EffectCardDraft::Open(std::vector{selCard});
  }
};
