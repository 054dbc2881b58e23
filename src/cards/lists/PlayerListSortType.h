#pragma once

class Label;
class Sprite;

/// Drives the heading of one column, which shows whether the list is sorted by it and which way.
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
