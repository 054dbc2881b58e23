#pragma once

#include "ui/screens/UIBase.h"

class Button;
class ComboSelectBoxUI;
class Label;
class ScrollView;
class WrapContent;
struct ItemData;

/// The club's uniform and those that the user owns; one of them can be put on the selected roster.
class TeamUniformListInfoUI : public UIBase {
 public:
  /// Values of `itemUID` besides the unique ids of uniforms.
  static constexpr int kNone = -1, kClubUniform = 0;

  // The entries of the choice boxes, which count from 1.
  NESTED_ENUM(TeamUniformUsedFilterType, int, All = 1, Used, NotUsed)
  NESTED_ENUM(TeamUniformTimeFilterType, int, ExpireTime_Long = 1, ExpireTime_Short, Get)

  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the uniforms from the top, with none chosen.
  void SetUniformList();
  void OnCloseBoxs();
  bool isLockRoster() const;

  int selectedRosterNo = 1;
  Callback<int> onEquipUniform, onDeleteUniform, onExpireUniform;

 private:
  using UsedFilter = TeamUniformUsedFilterType;
  using TimeFilter = TeamUniformTimeFilterType;

  void FillRow(Object& row, int place, int index);
  void SetButtonActive();
  void SetFilterNames();
  void OnClickUniform(int uniqueID);
  void OnUsedFilterSelect(uint8_t type);
  void OnTimeFilterSelect(uint8_t type);
  void OnClickUsedComboBoxOpen();
  void OnClickTimeComboBoxOpen();
  void OnClickShop();

  Ref<ScrollView> sv;
  Ref<WrapContent> uiWrapContent;
  Ref<Label> label_Used, label_TimeOrder;
  Ref<Button> button_Equip, button_Delete;
  Ref<ComboSelectBoxUI> uiComboBox_Used, uiComboBox_Time;
  std::vector<Ptr<ItemData>> lstItem;
  int itemUID = kNone;
  UsedFilter currUsedFilterType = UsedFilter::All;
  TimeFilter currTimeFilterType = TimeFilter::ExpireTime_Long;
};
