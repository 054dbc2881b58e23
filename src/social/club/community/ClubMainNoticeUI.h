#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// The notice, the latest news and the last line of the chat on the club's main screen; a tap opens all of them.
class ClubMainNoticeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

  void Apply();
  void OnClickNotice();
  void OnClickNewsFeed();
  void OnClickLiveTalk();

 private:
  void ApplyNotice();
  void ApplyNewsfeed();
  void ApplyTalk();

  Ref<Label> label_Notice, label_NewsFeed, label_Date, label_Writer, label_Talk;
};
