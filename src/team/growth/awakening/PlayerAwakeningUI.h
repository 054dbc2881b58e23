#pragma once

#include "team/growth/GrowthTab.h"
#include "team/growth/materials/MaterialChoice.h"

class ChargeExpUI;
class GrowthCardItem;
class GrowthCardList;
class SelectStaffUI;
class TargetSelectUI;

/// The awakening tab: a card of the highest rank is charged with experience, and a manager and a coach awaken it.
class PlayerAwakeningUI : public GrowthTab {
 public:
  /// The most cards and items, taken together, that can be turned into experience at once.
  static constexpr int SRC_MAX = 20;
  /// The open tab, or empty. The server's answers find the tab here.
  static inline Ref<PlayerAwakeningUI> main;

  static CardList GetAwakenablePlayers(Category category);
  static CardList GetNonRosterSrcPlayers();

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  bool Shuts() override;
  void ShowCard(Category category, int uniqueID) override;
  void Refresh() override;

  // These are called when the server has answered.
  /// The market price of the card `uid` has come. If the user has tapped that card here, it becomes the one to awaken.
  void Update_TargetSlot(int uid);
  void Refresh_ChargeExp(int64_t price, int64_t curExp);

  const Ptr<PlayerBase>& targetPlayer() const { return materials_.target; }
  const MaterialChoice& materials() const { return materials_; }

 private:
  enum class Step { Target, Charge, Staff };

  void Enter(Step step);
  void SetTarget(const Ptr<PlayerBase>& card);
  /// Redraws the open panel and the marks in the list, to fit what the user has chosen.
  void UpdateInfo();
  CardList GetPlayers(Category category) const;
  void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const;
  void OnClickCard(int uid);

  void OnSelectTarget(int uid);
  void OnDeselectTarget(int uid);
  void OnBackTargetSelect(int uid);
  void OnOpenChargeExp();
  void OnOpenStaffSelect();

  void OnSelectSrc(int uid);
  void OnAutoSelectSrc();
  void OnAutoMaterialMsg(const MaterialFilter& filter);
  void OnUseExpItem();
  void SelectItems(const MaterialChoice::Items& selectItems);
  void OnClickItem(int itemID);
  void OnChargeExp();
  void OnClickExpOk();

  Ref<GrowthCardList> uiPlayerList;
  Ref<TargetSelectUI> uiTargetSelect;
  Ref<ChargeExpUI> uiChargeExp;
  Ref<SelectStaffUI> uiSelectStaff;

  Step step_ = Step::Target;
  MaterialChoice materials_;
  /// The card whose price has been requested.
  int askedUid_ = 0;
};
