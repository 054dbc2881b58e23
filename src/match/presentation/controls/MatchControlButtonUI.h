#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Button;

/// One action button of the batter or the pitcher; the screen that holds it says what it does and when it is there.
class MatchControlButtonItem : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  using PlayScreen::SetActive;
  /// Shows or hides the button by its rule `onActive`; without a rule nothing changes.
  void SetActive(StateType state) { SetActive(IsShownIn(state)); }
  /// Shows whether the option that this button switches is on.
  void SetLit(bool isOn);

  void OnActionClick() { onClick(); }
  void OnActionPress() { onPress(); }
  void OnActionRelease() { onRelease(); }

  Callback<> onClick, onPress, onRelease;
  std::function<bool(StateType)> onActive;

 private:
  bool IsShownIn(StateType state) const override { return onActive ? onActive(state) : isActive(); }

  Ref<Button> button_Object;
};

/// The action buttons of the batter's or the pitcher's controls, by number.
class MatchControlButtonUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELD(button_Objects); }
  void OnEnter(StateType state) override;
  Ref<MatchControlButtonItem> Item(int index) const { return AtOrEmpty(button_Objects, index); }

 private:
  std::vector<Ref<MatchControlButtonItem>> button_Objects;
};
