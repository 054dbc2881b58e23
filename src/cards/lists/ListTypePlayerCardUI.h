#pragma once

#include "cards/lists/ListRowLook.h"
#include "cards/utility/CompareUtility.h"
#include "cards/widgets/CardUI.h"

class Button;
class Label;
class Toggle;
class ToolTip;
class TrainingPhaseUI;

/// One player card as a row of a list.
class ListTypePlayerCardUI : public CardUI {
 public:
  using CardInfoGroup = TeamManage::PlayerInven::CardInfoGroup;
  using CardComparer = Manage::Utility::CardComparer;

  /// Sorts by overall, rank and enchant level, the highest first, then by name, then by unique id, the newest first.
  static CardComparer CompareToPriorityUnits;
  // Despite their names, these put high values first; only play styles begin with the lowest. Cards with equal values
  // are in the order of `CompareToPriorityUnits`.
  static CardComparer AscCompareByPlayerID, AscCompareByTeam, AscCompareByYear, AscCompareByName, AscCompareByOverRall,
      AscCompareByEnchant, AscCompareByPosition, AscCompareByPlayStyle, AscCompareBySkill, AscCompareByLocked,
      AscCompareByPrice, AscCompareByEquipCount, AscCompareByTrainingCount;

  static int GetEquipCount(const PlayerBase& pb) { return pb.equipCount(); }

  void Describe(Fields& f) override;
  void Init() override { SetCheckActive(false); }
  using CardUI::Apply;
  void Apply(const Ptr<PlayerBase>& pb) override;
  void SetLockActive(bool isActive, bool isAwakening) override;
  void SetCheckActive(bool isActive) override;
  void SetDetailActive(bool isActive) override;
  void SetSelected(bool isActive, Card::SelectType) override { SetCheckActive(isActive); }
  void SetSlotNo(int index) override;
  void SetInfoGroup(CardInfoGroup group);
  bool isRoster() const { return isHaveRoster1 || isHaveRoster2; }

  void OnClick();
  /// Sets or removes the check mark, for layouts that put a button over it.
  void OnCardCheck();
  void OnClickDetailInfo() { onClickDetail(uniqueID()); }

  Callback<> onCardCheck;
  Callback<int> onClickDetail;
  bool isChecked = false, isLocked = false, isHaveRoster1 = false, isHaveRoster2 = false;

 private:
  Ref<Object> infoGroup1, infoGroup2;
  Ref<Label> label_Price, label_Equip, label_Skill;
  Ref<Sprite> sprite_Lock, sprite_Select;
  Ref<Toggle> toggle_Check;
  Ref<Button> btn_Detail;
  Ref<ToolTip> toolTip_RegisterBan;
  Ref<TrainingPhaseUI> uiTrainingPhase;
  ListRowLook look;
};

/// Shows the note that a card can't be put on the market, or hides it.
void ShowRegisterBan(const Ref<ToolTip>& toolTip, const PlayerBase& card);
