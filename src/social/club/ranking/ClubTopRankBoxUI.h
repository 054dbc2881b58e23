#pragma once

#include "social/club/ranking/RankMessages.h"
#include "ui/screens/UIBase.h"

class Button;
class ClubTopRankItemUI;
class Label;
class ScrollView;
class WrapContent;

namespace Unit {
class ClubBaseUI;
}

/// The ranking of all clubs: the best three on a podium, then page after page.
class ClubTopRankBoxUI : public UIBase {
 public:
  static constexpr int maxPageNO = 6;

  static Ref<ClubTopRankBoxUI> Open();
  static void Close();
  /// Shows the answer; does nothing if the box was closed meanwhile.
  static void RefreshBox(Net::GProtocol::Top100Info info);
  /// Finds a club on the page that is open; null for any other.
  static const Club::ClubBase* FindClub(int clubKey);

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnNextPage() { TurnTo(pageNO + 1); }
  void OnPrevPage() { TurnTo(pageNO - 1); }
  void OnClose() { Close(); }

 private:
  void TurnTo(int page);
  void Refresh();
  void ShowMyClub();

  std::vector<Ref<ClubTopRankItemUI>> places;
  Ref<Object> go_Empty, go_Podium, go_List, go_MyRow, go_MyClub, go_NoClub;
  Ref<Unit::ClubBaseUI> unit_MyClub;
  Ref<Label> label_MyRank, label_Page;
  Ref<Button> button_Prev, button_Next;
  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
  Net::GProtocol::Top100Info ranking;
  int pageNO = 1;
};
