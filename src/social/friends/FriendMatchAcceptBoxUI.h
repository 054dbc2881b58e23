#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// Asks whether to accept an invitation to a friendly match.
// Partial: only the entry that other screens call.
class FriendMatchAcceptBoxUI : public UIBase {
 public:
  static Ref<FriendMatchAcceptBoxUI> Open(const std::string& /*name*/, int /*team*/) {
    ShowNotOpenYet();
    return {};
  }

  Callback<bool> onConfirm;
};
