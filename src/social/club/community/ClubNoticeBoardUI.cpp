/*
 * Shows the notices by their slot number and lets members with the right to do so rewrite them.
 * `Apply` reads the board and the user's right, while `Write` passes the typed text to
 * `ClubInterface` and leaves the board as it is.
 */
#include "social/club/community/ClubNoticeBoardUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/community/ClubChatItemUI.h"
#include "social/club/community/WrittenLine.h"
#include "social/club/scene/ClubInterface.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ClubNoticeBoardUI)

void ClubNoticeBoardUI::Describe(Fields& f) {
  FIELDS(label_MainNotice, go_None, item_Notices, input_Notice, button_Notice, go_Write);
  METHOD(OnMainNotice);
  METHOD(OnNotice_1);
  METHOD(OnNotice_2);
  METHOD(OnNotice_3);
  METHOD(OnNotice_4);
}

void ClubNoticeBoardUI::Apply() {
  constexpr StringId kNoNotice{970129}, kSend{970125}, kChange{970330};
  Board& notices = ClubManager::Inst().community.notice;
  const Board::Line* main = notices.Find(0);
  // A notice can be missing or stored with an empty text; both count as not written.
  bool hasMain = main && !main->desc.empty();
  UIUtil::SetLabel(label_MainNotice, hasMain ? Text(AsTyped(main->desc)) : kNoNotice);
  bool isEmpty = true;
  // The main notice has its own label, so the first item here shows notice 1.
  for (int slot = 1; const Ref<ClubChatItemUI>& item : item_Notices) {
    const Board::Line* notice = notices.Find(slot++);
    bool isWritten = notice && !notice->desc.empty();
    if (isWritten) item->Apply(*notice);
    item->SetActive(isWritten);
    isEmpty &= !isWritten;
  }
  bool mayWrite = Club::Utility::IsAuth(ClubAuthority::isNotice);
  // Whoever may write never sees the hint that there are no notices, even if all these items are
  // empty.
  UIUtil::SetActive(go_None, isEmpty && !mayWrite);
  for (const Ref<Object>& group : go_Write) UIUtil::SetActive(group, mayWrite);
  // The buttons include the main notice, so this count begins at 0.
  for (int slot = 0; const Ref<Button>& button : button_Notice) {
    const Board::Line* notice = notices.Find(slot++);
    UIUtil::SetButton(button, true, notice && !notice->desc.empty() ? kChange : kSend);
  }
}

void ClubNoticeBoardUI::Write(int slot) {
  constexpr StringId kNoticeTooLong{970171};
  std::string notice = Club::TakeLine(At(input_Notice, slot), kNoticeTooLong);
  // The text is empty if nothing was typed or if `TakeLine` found it too long. Nothing is sent
  // then, so an empty input leaves the notice unchanged.
  if (!notice.empty()) ClubInterface::OnWriteNotice(slot, notice);
}
