#pragma once

#include "social/club/User.h"
#include "ui/screens/UIBase.h"

namespace Unit {
class ClubMemberUI;
}

/// Somebody who wants to join the user's club.
class ClubJoinRecvListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `isOpened` shows the buttons with which the user decides on the applicant.
  void Apply(const Ptr<Club::User>& user, bool isOpened);

  void OnClickConfirm();
  void OnClickReject();
  void OnClickIntroduce();
  void OnClickLineup();
  void OnClickMenu();

  Callback<int> onConfirm, onReject, onMenu;
  Callback<const Ptr<Club::User>&> onIntroduce, onLineup;

 private:
  Ref<Unit::ClubMemberUI> unit_ClubMember;
  Ref<Object> group_Buttons;
  Ptr<Club::User> memberInfo;
};
