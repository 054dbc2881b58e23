#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Panel;
class Picture;
struct ItemData;

/// One of the user's two rosters, A or B, and the uniform that it wears. A tap selects it. Roster B has to be bought
/// first: a second tap offers that.
class EquipmentUniformRosterUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int rosterNo, bool isSelect);
  /// Checks whether the user has the roster, and what it wears.
  void Refresh();
  void RefreshRoster(bool isSelect);

  int rosterNo() const { return rosterNo_; }
  bool isLock() const;
  bool isSelect() const { return isSelect_; }
  /// The unique id of the uniform; 0 for the club's own.
  int wornUID() const;

  Callback<int> onClickRoster;
  /// Called when the uniform's time has run out.
  Callback<int> onEndItem;

 protected:
  void OnUpdate() override;

 private:
  void SetUniform();
  void OnClickRoster();

  Ref<Panel> panel;
  Ref<Label> label_Roster, label_Time, label_Buff, label_Uniform, label_Lock;
  Ref<Picture> texture_Uniform;
  Ref<Object> go_HideBG, goNone, goUnlock;
  Ptr<ItemData> itemData;
  int rosterNo_ = 1;
  bool isSelect_ = false;
};
