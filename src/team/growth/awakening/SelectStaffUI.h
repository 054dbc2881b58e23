#pragma once

#include "team/growth/awakening/ManageAwakeStepTBL.h"
#include "ui/screens/UIBase.h"

class Button;
class CardUI;
class EventPriceUI;
class Label;
class PlayerBase;
class PlayerListMenu;
class ScrollView;
class StaffBase;
class StaffSlot;
class WrapContent;

/// The last step of an awakening: the user gives up a manager and then a coach. In place of either, they can pay.
class SelectStaffUI : public UIBase {
 public:
  NESTED_ENUM(State, int, RegisterManager, RegisterCoach)

  void Describe(Fields& f) override;
  void Clear() override;
  bool Shuts() override;
  /// Begins this step for that card, with the choice of the manager.
  void SetTarget(const Ptr<PlayerBase>& player);

  /// Called with the target's unique id when the user goes back.
  Callback<int> onBackTargetSelect;

 private:
  NESTED_ENUM(Order, int, AscendingUID, DesceningUID)

  bool isManagerStep() const { return state == State::RegisterManager; }
  StaffSlot& slot() const;
  AwakeningStaffTerms terms() const;
  void SetState(State value);
  /// Redraws the buttons and the marks in the list, to fit what is in the slots.
  void UpdateInfo();

  void SetScrollView();
  void OnInitializeItem(Object& cell, int place, int index);
  void OnSelectSortItem(int index);
  void OnClickUID(int uid);
  void UnregisterManager(int uid);
  void UnregisterCoach(int uid);

  bool CanPayFill() const;
  /// Returns the staff member whom the user can hire for this step; null if the target's club has none.
  Ptr<StaffBase> GetFillStaff() const;
  void OnFillStaff();
  void OnPrev();
  void OnNext();

  Ref<StaffSlot> slotManager, slotCoach;
  Ref<CardUI> slotTarget;
  Ref<PlayerListMenu> menuSort;
  Ref<ScrollView> scrollViewUI;
  Ref<WrapContent> cells;
  Ref<Label> label_StaffInven, label_Empty, label_btnFillStaff, label_btnNext;
  Ref<Button> btnNext, btnFillStaff;
  Ref<EventPriceUI> fillCost;

  State state = State::RegisterManager;
  Ptr<PlayerBase> target_;
  std::vector<Ptr<StaffBase>> lstStaff;
};
