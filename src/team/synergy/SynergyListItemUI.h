#pragma once

class Label;
class Sprite;
namespace Synergy {
struct Progress;
}

/// One synergy of the list: the skill that its members gain when they play together, and how many of them the roster
/// has.
class SynergyListItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Synergy::Progress& progress, bool isSelected);

  /// Called with the synergy's id.
  Callback<int> onClickSynergy;

 private:
  void OnClickItem() { onClickSynergy(uID); }

  Ref<Sprite> sprite_Mark, sprite_BG;
  Ref<Label> label_Name, label_Desc, label_CurInfo;
  int uID = 0;
};
