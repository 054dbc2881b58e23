#pragma once

#include "cards/PlayerEnums.h"
#include "ui/base/MessageTypes.h"
#include "ui/base/UIBase.h"

/// Asks whether to use an item; it stays open until its caller closes it.
class MessageItemUseBoxUI : public UIBase {
 public:
  static void Open(dgMsgInvoke onMsg, int useItemID, int itemCount, const Text& desc1String, PlayStyle style);
  static void Close();
};
