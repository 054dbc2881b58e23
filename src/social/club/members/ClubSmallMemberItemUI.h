#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;

namespace Club {
struct User;
}

/// A member's rank and name, for short lists.
class ClubSmallMemberItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<Club::User>& user);

 private:
  Ref<Sprite> sprite_LevelIcon;
  Ref<Label> label_UserName;
};
