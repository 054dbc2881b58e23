#pragma once

#include "ui/screens/UIBase.h"

class ListTypePlayerCardUI;
class Sprite;

/// A slot that holds one card row and marks it as active or not.
class PlayerInvenListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Puts the row into this slot, marked as inactive.
  void Apply(const Ref<ListTypePlayerCardUI>& widget);
  void SetActiveState(bool on);

  Ref<ListTypePlayerCardUI> card;
  bool isActiveState = false;

 private:
  Ref<Object> cardPos;
  Ref<Sprite> sprite_Active;
};
