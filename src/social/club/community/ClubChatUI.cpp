#include "social/club/community/ClubChatUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/community/ClubChatItemUI.h"
#include "social/club/community/WrittenLine.h"
#include "social/club/scene/ClubInterface.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ClubChatUI)

static const Board& Chat() { return ClubManager::Inst().community.chatting; }

void ClubChatUI::Describe(Fields& f) {
  FIELDS(go_None, go_Write, input_Chat, rows);
  METHOD(OnChat);
}

void ClubChatUI::Init() { rows->onFill = {this, &ClubChatUI::Fill}; }

void ClubChatUI::Apply() {
  UIUtil::SetActive(go_None, !Chat().isValid());
  UIUtil::SetActive(go_Write, Club::Utility::IsAuth(ClubAuthority::isUseBoard));
  rows->SetCount(Count(Chat().lstDesc));
}

void ClubChatUI::OnChat() {
  constexpr StringId kLineTooLong{970173};
  std::string line = Club::TakeLine(input_Chat, kLineTooLong);
  if (!line.empty()) ClubInterface::OnWriteLiveTalk(line);
}

void ClubChatUI::Fill(Object& row, int /*place*/, int index) {
  row.Get<ClubChatItemUI>()->Apply(At(Chat().lstDesc, index));
}
