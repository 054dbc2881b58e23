#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;
struct ItemData;

/// A row of the list: one of the user's uniforms, or in the first row the club's own.
class TeamUniformListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<ItemData>& data);
  void ApplyDefault();
  void SetSelected(int curItemID);

  /// Both get the unique id of the uniform, or 0 for the club's own.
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
  /// Null for the club's own uniform.
  Ptr<ItemData> itemData;
};
