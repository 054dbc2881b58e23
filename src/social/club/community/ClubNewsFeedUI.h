#pragma once

#include "social/club/community/NewsFeeds.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class ScrollView;
class WrapContent;

/// A page of what has happened in the club.
class ClubNewsFeedUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();
  void OnPrevFeeds();
  void OnNextFeeds();

 private:
  void Fill(Object& row, int place, int index);

  Ref<Label> label_Page;
  Ref<Button> button_Prev, button_Next;
  Ref<Object> go_None;
  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
  /// Without those that have no text.
  std::vector<NewsFeeds::Feed> shown;
};
