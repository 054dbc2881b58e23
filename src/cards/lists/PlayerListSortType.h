#pragma once

class Label;
class Sprite;

/// The heading of one column of a list. It shows whether the list is sorted by that column, and in which direction.
class PlayerListSortType {
 public:
  PlayerListSortType(const Ref<Object>& button, const Text& text);

  void Apply(bool bActive, bool bLesser) const;
  void SetColor(bool bActive) const;
  void SetArrowActive(bool bActive, bool bLesser) const;

  Ref<Object> gameObject;
  Ref<Label> uiName;
  Ref<Sprite> uiArrowUp, uiArrowDown;
};
