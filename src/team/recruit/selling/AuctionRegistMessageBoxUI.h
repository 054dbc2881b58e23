#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/boxes/PopupUI.h"

class Label;

/// Asks which of two things to do with a card on the market. Closing the box does neither.
class AuctionRegistMessageBoxUI : public PopupUI {
 public:
  /// `onSelect` gets `Ok` for the first button, and `Cancel` for the second.
  static void Open(StringId messageID, StringId okID, StringId cancelID, dgMsgInvoke onSelect);

  void Describe(Fields& f) override;

 private:
  void Answer(MsgID id);
  void OnClickOk() { Answer(MsgID::Ok); }
  void OnClickCancel() { Answer(MsgID::Cancel); }

  Ref<Label> label_Message, label_Ok, label_Cancel;
  dgMsgInvoke onClickSelect;
};
