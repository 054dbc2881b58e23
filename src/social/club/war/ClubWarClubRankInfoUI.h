#pragma once

#include "social/club/war/ClubWar.h"
#include "ui/screens/UIBase.h"

class Button;
class ClubWarTopRankItemUI;
class Label;
class RewardRowUI;
class ScrollView;
class WrapContent;

/// The standing of the clubs in the club war, page by page; below it the user's own club, and the reward for its rank.
class ClubWarClubRankInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(int page);

 private:
  void Fill(Object& row, int place, int index);
  void ShowMyClub();
  void OnPrevPage() { Apply(currPageNo - 1); }
  void OnNextPage() { Apply(currPageNo + 1); }
  void OnDetail();
  void OnPressTips();
  void OnReleaseTips();

  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
  Ref<Object> go_Empty, go_BonusTip;
  Ref<Button> btn_Prev, btn_Next;
  Ref<Label> label_Page, label_Bonus, label_Condition;
  Ref<ClubWarTopRankItemUI> uiMyClub;
  Ref<RewardRowUI> rewards;
  std::vector<Club::ClubWarClubInfo> shown;
  int currPageNo = 1;
  bool isDetail = false;
};
