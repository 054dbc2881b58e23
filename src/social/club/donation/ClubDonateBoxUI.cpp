#include "social/club/donation/ClubDonateBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/club/donation/ClubDonateButtonUI.h"
#include "social/club/donation/ClubDonateTBL.h"
#include "social/club/members/ClubMemeberListItemUI.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("Club/BoxUI/ClubDonateBoxUI", ClubDonateBoxUI)

using namespace Manage::Utility;

Ref<ClubDonateBoxUI> ClubDonateBoxUI::Open() {
  auto box = MainUI::ActiveUI<ClubDonateBoxUI>(UI::ClubDonateBoxUI, "Club/BoxUI/ClubDonateBoxUI");
  if (box) box->Apply();
  return box;
}

void ClubDonateBoxUI::Refresh(Club::Users::List users, const Net::GProtocol::ClubDonateInfo& info) {
  if (!MainUI::IsActiveUI(UI::ClubDonateBoxUI)) return;
  auto box = MainUI::GetUI<ClubDonateBoxUI>(UI::ClubDonateBoxUI);
  box->donors = std::move(users);
  UIUtil::SetActive(box->go_Empty, box->donors.empty());
  box->scroll->ResetPosition();
  box->rows->SetCount(Count(box->donors));
  box->ShowAmounts(info);
}

void ClubDonateBoxUI::Close() { MainUI::InactiveUI(UI::ClubDonateBoxUI); }

void ClubDonateBoxUI::Describe(Fields& f) {
  FIELDS(uiFrame, uiGold, uiCash, label_GoldCondition, label_CashCondition, label_Sum, go_Empty, scroll, rows);
  METHOD(OnClose);
  METHOD(OnDonate);
}

void ClubDonateBoxUI::Init() {
  constexpr StringId kDonate{970230};
  uiFrame->SetOKButtonName(kDonate);
  rows->onFill = {this, [this](Object& row, int, int index) {
                    auto item = row.Get<ClubMemeberListItemUI>();
                    const auto& donor = At(donors, index);
                    item->SetMemberInfo(donor);
                    item->SetRank(*donor);
                    item->SetDonate(*donor);
                  }};
  auto bind = [this](const Ref<ClubDonateButtonUI>& buttons, DonateCalc& calc, int currency) {
    calc.currency = currency;
    buttons->SetTiers(currency);
    auto change = [this, buttons, &calc] {
      buttons->Show(calc);
      ShowSum();
    };
    buttons->onPress = {this, [&calc, change](const ClubDonateData& tier) {
                          calc.Add(tier);
                          change();
                        }};
    buttons->onReset = {this, [&calc, change] {
                          calc.Reset();
                          change();
                        }};
  };
  bind(uiGold, goldCalc, ClubDonateTBL::kGold);
  bind(uiCash, cashCalc, ClubDonateTBL::kCash);
}

bool ClubDonateBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Close();
  return true;
}

void ClubDonateBoxUI::Apply() {
  donors.clear();
  rows->SetCount(0);
  UIUtil::SetActive(go_Empty, true);
  ShowAmounts({});
}

void ClubDonateBoxUI::ShowAmounts(const Net::GProtocol::ClubDonateInfo& info) {
  constexpr int kGoldToday = 970226, kDiamondsToday = 970227;
  goldCalc.accUse = info.donateDailyPoint;
  cashCalc.accUse = info.donateDailyCash;
  for (auto [calc, buttons] : {std::pair(&goldCalc, uiGold), std::pair(&cashCalc, uiCash)}) {
    calc->Reset();
    buttons->Show(*calc);
  }
  auto condition = [](int text, int64_t today, int64_t inAll) {
    return GetStringFormat(text, GetMoneyText(today), GetMoneyText(inAll));
  };
  UIUtil::SetLabel(label_GoldCondition, condition(kGoldToday, info.donateDailyPoint, info.donateAccPoint));
  UIUtil::SetLabel(label_CashCondition, condition(kDiamondsToday, info.donateDailyCash, info.donateAccCash));
  ShowSum();
}

void ClubDonateBoxUI::ShowSum() {
  constexpr StringId kPointsAndExperience{970224};
  UIUtil::SetLabel(label_Sum,
                   GetStringFormat(kPointsAndExperience, GetMoneyText(goldCalc.rewardPoint + cashCalc.rewardPoint),
                                   GetMoneyText(goldCalc.rewardExp + cashCalc.rewardExp)));
}

bool ClubDonateBoxUI::IsAbleDonate() const {
  constexpr StringId kNoMoreToday{970250}, kOverDaysLimit{970225}, kChooseAmount{970228}, kCannotAfford{970229};
  auto isOver = [](const DonateCalc& calc) {
    return calc.limit() > 0 && calc.use > 0 && calc.currAccUse() > calc.limit();
  };
  const UserBase& user = UserBase::Inst();
  bool isTooPoor =
      user.GetMoney(E_GAME_MONEY::eGM_POINT) < goldCalc.use || user.GetMoney(E_GAME_MONEY::eGM_CASH) < cashCalc.use;
  StringId refusal;
  if (goldCalc.isMax() && cashCalc.isMax()) {
    refusal = kNoMoreToday;
  } else if (isOver(goldCalc) || isOver(cashCalc)) {
    refusal = kOverDaysLimit;
  } else if (goldCalc.use + cashCalc.use == 0) {
    refusal = kChooseAmount;
  } else if (isTooPoor) {
    refusal = kCannotAfford;
  } else {
    return true;
  }
  MessageUI::Active(refusal);
  return false;
}

void ClubDonateBoxUI::OnDonate() {
  if (!IsAbleDonate()) return;
  Close();
  onClickDonate(goldCalc.use, cashCalc.use, goldCalc.rewardPoint + cashCalc.rewardPoint,
                goldCalc.rewardExp + cashCalc.rewardExp);
}
