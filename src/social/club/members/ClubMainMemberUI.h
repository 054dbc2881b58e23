#pragma once

#include "social/club/User.h"
#include "ui/screens/UIBase.h"

class ClubMemberControllItemUI;
class PlayerListMenu;
class ScrollView;
class WrapContent;

/// The members of the user's club, with the user at the top.
class ClubMainMemberUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Updates the list; the chosen filter and order stay.
  void Refresh();

  Callback<ClubMemberControllMenuType, int> onMemeberControll;

 private:
  void OnFilter(int index);
  void OnSort(int index);
  void Fill(Object& row, int place, int index);

  Ref<ClubMemberControllItemUI> myUserItem;
  Ref<PlayerListMenu> unit_FilterMenu, unit_SortMenu;
  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
  Club::Users::List makeMembers;
};
