#pragma once

#include "ui/screens/UIBase.h"

class ListTypePlayerCardUI;
class Sprite;

/// Holds the row of one card in a list, on a background that can be highlighted.
class PlayerInvenListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Puts the row onto the background, without a highlight.
  void Apply(const Ref<ListTypePlayerCardUI>& widget);
  void SetActiveState(bool on);

  Ref<ListTypePlayerCardUI> card;
  bool isActiveState = false;

 private:
  Ref<Object> cardPos;
  Ref<Sprite> sprite_Active;
};
