#pragma once

#include "team/trade/staff/StaffTradeMessages.h"
#include "ui/screens/UIBase.h"

class Button;
class StaffCardUI;
class TradeInfoUI;
class TradeListUI;

/// The tabs in which managers and coaches are traded for others: the user picks three to five cards of one grade that
/// sit in no roster.
class StaffTradeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the cards of that tab, with none chosen.
  void Apply(Trade::StateType type);

  Callback<const StaffTradeOrder&> onClickStaffTrade;

 private:
  using Staffs = std::vector<Ptr<StaffBase>>;

  /// The candidates that the menus let through, in the chosen order.
  Staffs GetRosterStaffList() const;
  void Relist();
  void FillCell(Object& cell, int index);
  void ShowChoice();
  bool CheckTargetListGrade(const StaffBase& staff) const;
  /// What the chances of the trade depend on. Only valid while a card is chosen.
  StaffTradeKey key() const;
  int suggestCount() const;
  OfferRange gradeRange() const;

  void OnClick_RosterCard(int uid);
  void OnClick_Cancel();
  void OnClick_AutoSelect();
  void OnClick_OpenTradeBox();
  void OnClick_StaffTrade(const StaffTradeOptionData::Purchases& steps, int64_t cost);

  Ref<TradeListUI> uiRoster;
  Ref<TradeInfoUI> uiInfo;
  std::array<Ref<StaffCardUI>, StaffTradeCountTBL::MAX_COUNT> lstCard;
  Ref<Button> button_AutoSelect, button_Cancel;

  Trade::StateType stateType = Trade::StateType::Manager;
  /// The candidates, those of them that are listed, and the chosen ones in the order of choosing.
  Staffs rosterStaffs, listed_, targetStaffs;
};
