#pragma once

#include "ui/screens/UIBase.h"

class Label;

namespace Club {
struct User;
}
namespace Unit {
class ClubMemberUI;
}

/// One member in a list of a club's members or donors: their place in the list, and the experience or the donations
/// that have earned it.
class ClubMemeberListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<Club::User>& user);

  // The list of donors calls these three in place of `Apply`.
  void SetRank(const Club::User& user);
  void SetMemberInfo(const Ptr<Club::User>& user);
  void SetDonate(const Club::User& user);

 private:
  Ref<Label> label_Rank, label_JoinDate, label_Point, label_Donate;
  Ref<Unit::ClubMemberUI> uiMember;
};
