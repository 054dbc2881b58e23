/*
 * Asks a question with two buttons and hands the answer to the callback given to `Open`. Both
 * buttons end in `Answer` and differ only in the id that they pass.
 */
#include "team/recruit/selling/AuctionRegistMessageBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/AuctionRegistMessageBoxUI", AuctionRegistMessageBoxUI)

void AuctionRegistMessageBoxUI::Open(StringId messageID, StringId okID, StringId cancelID, dgMsgInvoke onSelect) {
  auto box = MainUI::ActiveUI<AuctionRegistMessageBoxUI>(UI::AuctionRegistMessageBoxUI,
                                                         "PlayerRecruit/AuctionRegistMessageBoxUI");
  // Without a box, `onSelect` is dropped and never called.
  if (!box) return;
  UIUtil::SetLabel(box->label_Message, messageID);
  UIUtil::SetLabel(box->label_Ok, okID);
  UIUtil::SetLabel(box->label_Cancel, cancelID);
  box->onClickSelect = std::move(onSelect);
}

void AuctionRegistMessageBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Message, label_Ok, label_Cancel);
  METHOD(OnClickOk);
  METHOD(OnClickCancel);
}

void AuctionRegistMessageBoxUI::Answer(MsgID id) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Hidden before the callback runs; otherwise a callback that opens this box again would see it
  // closed at once.
  SetActive(false);
  onClickSelect.CallOnce(id);
}
