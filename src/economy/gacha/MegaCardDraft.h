#pragma once

#include "ui/boxes/NotOpenYet.h"

struct GoodsData;
namespace Net {
struct DraftAgentInfo;
}

/// The card agent's offer.
// Partial: only the entry that other screens call.
class MegaCardDraft {
 public:
  static void Open(const Net::DraftAgentInfo& /*info*/, const Ptr<GoodsData>& /*goods*/, bool /*bInit*/) {
    ShowNotOpenYet();
  }
};
