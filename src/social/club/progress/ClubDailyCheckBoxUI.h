#pragma once

#include "social/club/User.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class ScrollView;
class WrapContent;

namespace Unit {
class ItemUnitUI;
}

/// The daily check-in to the club: who has done it today, the user's own gift, and how many more members have to check
/// in before the whole club gets its next gift.
class ClubDailyCheckBoxUI : public UIBase {
 public:
  static Ref<ClubDailyCheckBoxUI> Open(std::vector<int> teamList);

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnClose();

 private:
  void ShowAttendants(const std::vector<int>& userKeys);
  void ShowMyGift();
  void ShowClubGifts(int people);

  Club::Users::List attendants;
  Ref<Label> label_Count, label_MyGuide, label_MemberCount;
  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
  std::vector<Ref<Unit::ItemUnitUI>> myGifts, clubGifts;
  std::vector<Ref<Label>> myGiftNames, clubGiftCounts;
  /// One section below the bar for each gift of the whole club. It ends at the number of members that the gift
  /// requires.
  std::vector<Ref<Object>> clubGiftMarks;
  Ref<ProgressBar> progress;
};
