#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Label;

namespace Unit {
class ItemUnitUI;
}

/// The reward for inviting people, and whether the user has received it.
class FriendInviteRewardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Text& name, const ItemUnit& reward, bool isComplete);

 private:
  Ref<Label> label_Name, label_Reward;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Object> sprite_Complete;
};
