#pragma once

#include "social/club/User.h"
#include "ui/screens/UIBase.h"

class ClubMemberControllMenuItemUI;
class Label;

namespace Unit {
class ClubMemberUI;
}

/// A member with a menu of what the user can do with them. The open menu covers the row.
class ClubMemberControllItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows a member. If it is the same one as before, an open menu stays open, so that updates don't disturb the user.
  void Apply(const Ptr<Club::User>& user);

  void OnOpenControllMenu();
  void OnCloseControllMenu();

  Callback<ClubMemberControllMenuType, int> onControll;

 private:
  Ref<Unit::ClubMemberUI> unit_ClubMember;
  Ref<Object> uiControllMenu;
  std::vector<Ref<ClubMemberControllMenuItemUI>> controllMenuItems;
  Ref<Label> label_memberRanking, label_LoginDate;
  Ptr<Club::User> currUser;
};
