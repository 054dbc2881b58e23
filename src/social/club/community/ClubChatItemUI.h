#pragma once

#include "social/club/community/NewsFeeds.h"
#include "ui/screens/UIBase.h"

class Label;

/// One line of the club's chat, notices or news.
class ClubChatItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Board::Line& line);
  void Apply(const NewsFeeds::Feed& feed);

 private:
  Ref<Label> label_Date, label_Name, label_Desc;
};
