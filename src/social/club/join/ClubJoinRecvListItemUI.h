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
  void Apply(const Ptr<Club::User>& user);

  void OnClickConfirm();
  void OnClickReject();
  void OnClickIntroduce();

  Callback<int> onConfirm, onReject;
  Callback<const Ptr<Club::User>&> onIntroduce;

 private:
  Ref<Unit::ClubMemberUI> unit_ClubMember;
  Ptr<Club::User> memberInfo;
};
