#pragma once

#include "social/club/community/NewsFeeds.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class ScrollView;
class WrapContent;

/// One page of the club's news.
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
  /// The news of this page that have a text.
  std::vector<NewsFeeds::Feed> shown;
};
