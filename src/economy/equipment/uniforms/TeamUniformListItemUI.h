#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;
struct ItemData;

/// A uniform in the list: the user's own, or first of all what his club wears without one.
class TeamUniformListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<ItemData>& data);
  void ApplyDefault();
  void SetSelected(int curItemID);

  /// Both take a unique id, 0 for the club's.
  Callback<int> onClickSelect, onExpireItem;

 protected:
  void OnUpdate() override { SetTime(); }

 private:
  struct RosterInfoUI {
    void Describe(Fields& f);
    void Apply(bool isShown, bool isSelect) const;

    Ref<Label> label_Roster;
    Ref<Sprite> sprite_Bg;
  };

  int uniqueID() const;
  void SetTime();
  void OnClickItem();

  Ref<Sprite> sprite_Bg;
  Ref<Label> label_Time, label_Buff, label_Name;
  Ref<Picture> texture_Uniform;
  RosterInfoUI uiRosterA, uiRosterB;
  /// Empty for the club's.
  Ptr<ItemData> itemData;
};
