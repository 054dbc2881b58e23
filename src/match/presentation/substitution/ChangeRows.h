#pragma once

#include "match/presentation/substitution/CacheData.h"
#include "ui/screens/UIBase.h"

class Button;
class CardUI;
class Label;
class ProgressBar;
class Sprite;
namespace Unit {
class PlayerBaseUI;
}

namespace MatchPlayerChange {

/// A player whom the user can pick to go out or to come in. The row of the one who is to come in also has the button
/// that makes the change.
class ChangeRow : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the player in this slot; hidden without one.
  void Apply(const Slot* slot, const CacheData& picks);

  Callback<const Slot&> onSelect;
  Callback<> onChange;

 protected:
  virtual void Show(const Slot& slot, const CacheData& picks) = 0;
  /// Marks a player who cannot field that position.
  void SetPosWarning(PlayerPosition position);

 private:
  const Slot* player = nullptr;
  Ref<Sprite> sprite_Warning;
  Ref<Button> button_Change;
};

/// A player on a base, at the plate or in the field.
class MatchChangePlayerMainPlayer : public ChangeRow {
 public:
  void Describe(Fields& f) override;

 private:
  void Show(const Slot& slot, const CacheData& picks) override;

  Ref<Label> label_Position, label_YearName, label_RealOverall;
  Ref<Sprite> sprite_SelectBG;
};

/// A player on the bench or in the bullpen.
class MatchChangePlayerSubPlayer : public ChangeRow {
 public:
  void Describe(Fields& f) override;

 private:
  void Show(const Slot& slot, const CacheData& picks) override;

  Ref<CardUI> smallCard;
  Ref<ProgressBar> progress_Stamina;
  Ref<Label> label_Position;
  Ref<Sprite> sprite_DiableBG;
};

}  // namespace MatchPlayerChange
