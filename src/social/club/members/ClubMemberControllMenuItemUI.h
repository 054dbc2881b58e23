#pragma once

#include "social/club/ClubTypes.h"
#include "ui/screens/UIBase.h"

class Label;

namespace Club {
struct User;
}

/// One thing that the user can do with a member.
class ClubMemberControllMenuItemUI : public UIBase {
 public:
  /// Whether `baseInfo`, the signed-in user, can do this with the member `user`.
  static bool IsCheckActive(ClubMemberControllMenuType type, const Club::User& baseInfo, const Club::User& user);

  void Describe(Fields& f) override;
  /// Hides the entry if the user can't do this.
  void Apply(const Club::User& baseInfo, const Club::User& user);
  void OnControll();

  Callback<ClubMemberControllMenuType> onControll;

 private:
  ClubMemberControllMenuType controllType = ClubMemberControllMenuType::Detail;
  Ref<Label> label_Name;
};
