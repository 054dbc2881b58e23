/*
 * Asks a question in a box and passes the answer to the callback in the message. Open shows the
 * box and fills it, and either button closes it before the callback runs.
 */
#include "social/club/widgets/ClubMessageBoxUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/BoxUI/ClubMessageBoxUI", ClubMessageBoxUI)

namespace {

Text Or(const Text& text, StringId usual) { return text.empty() ? Text(usual) : text; }

}  // namespace

Ref<ClubMessageBoxUI> ClubMessageBoxUI::Open(const BoxMessage& message) {
  auto box = MainUI::ActiveUI<ClubMessageBoxUI>(UI::ClubMessageBoxUI, "Club/BoxUI/ClubMessageBoxUI");
  if (box) box->Apply(message);
  return box;
}

void ClubMessageBoxUI::Close() { MainUI::InactiveUI(UI::ClubMessageBoxUI); }

void ClubMessageBoxUI::Describe(Fields& f) {
  FIELDS(label_Desc, uiFrame);
  METHOD(OnClickAction);
  METHOD(OnClickClose);
}

// Closes without calling the callback, which stays stored until the next Apply replaces it.
bool ClubMessageBoxUI::Shuts() {
  Close();
  return true;
}

void ClubMessageBoxUI::Apply(const BoxMessage& message) {
  constexpr StringId kPleaseConfirm{970089}, kOk{970096}, kCancel{970097};
  UIUtil::SetLabel(label_Desc, message.msg);
  uiFrame->SetTitle(Or(message.title, kPleaseConfirm));
  uiFrame->SetOKButtonName(Or(message.ok, kOk));
  uiFrame->SetCancelButtonName(Or(message.cancel, kCancel));
  onAction = message.onMsg;
}

void ClubMessageBoxUI::Answer(MsgID id) {
  Close();
  // The callback may open this box again.
  std::exchange(onAction, {})(id);
}
