#pragma once

#include "ui/screens/UIBase.h"

class ListTypePlayerCardUI;
class Sprite;

/// A slot for one card row, with a background that can be highlighted.
class PlayerInvenListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Puts the row into this slot, not highlighted.
  void Apply(const Ref<ListTypePlayerCardUI>& widget);
  void SetActiveState(bool on);

  Ref<ListTypePlayerCardUI> card;
  bool isActiveState = false;

 private:
  Ref<Object> cardPos;
  Ref<Sprite> sprite_Active;
};
