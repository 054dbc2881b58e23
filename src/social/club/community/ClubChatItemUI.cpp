#include "social/club/community/ClubChatItemUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/ChatItem", ClubChatItemUI)

void ClubChatItemUI::Describe(Fields& f) { FIELDS(label_Date, label_Name, label_Desc); }

void ClubChatItemUI::Apply(const Board::Line& line) {
  UIUtil::SetLabel(label_Date, line.GetChattingDate());
  UIUtil::SetLabel(label_Name, AsTyped(line.writer));
  UIUtil::SetLabel(label_Desc, AsTyped(line.desc));
}

void ClubChatItemUI::Apply(const NewsFeeds::Feed& feed) {
  UIUtil::SetLabel(label_Date, feed.GetDateString());
  UIUtil::SetLabel(label_Desc, feed.GetColorString());
}
