/*
 * Shows the price and count of the offers of one grade. `Apply` stores all the offers and starts
 * at the grade of the given card; the two buttons then move `grade_` by one, and `ShowGrade`
 * filters the stored offers afresh.
 */
#include "team/recruit/selling/AuctionRegistSamePlayerListUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/utility/SearchUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionRegistSamePlayerListUI)

using Auction::DefaultInfo;

namespace {

// Puts enchant and rank on one scale, which works as long as ranks above 0 come only with the full
// enchant: +10 with rank 2 is grade 12.
int GradeOf(const DefaultInfo& card) { return card.enchant + card.rank; }

int HighestGrade() { return kMaxEnchant + GameCommonTBL::GetData(GameCommonData::DEFAULT_PLAYER_RANK_MAX); }

}  // namespace

void AuctionRegistSamePlayerListUI::Describe(Fields& f) {
  FIELDS(uiScrollView, button_Up, button_Down, label_Grade, goListNone);
  METHOD(OnClickUp);
  METHOD(OnClickDown);
}

void AuctionRegistSamePlayerListUI::Apply(Offers offers, const DefaultInfo& card) {
  offers_ = std::move(offers);
  ShowGrade(GradeOf(card));
}

void AuctionRegistSamePlayerListUI::ShowGrade(int grade) {
  grade_ = grade;
  // Grade 10 is shown as +10, grade 12 as ★2.
  UIUtil::SetLabel(label_Grade, grade > kMaxEnchant ? Format("★{0}", grade - kMaxEnchant) : Format("+{0}", grade));
  // The click handlers don't check the range; disabling the buttons at both ends does that.
  button_Down->SetEnabled(grade > 1);
  button_Up->SetEnabled(grade < HighestGrade());

  Offers shown = Those(offers_, [&](const DefaultInfo& it) { return GradeOf(it) == grade; });
  UIUtil::SetActive(goListNone, shown.empty());
  // The filtered list is copied into the callback, which is still called for rows after this
  // method has returned.
  uiScrollView->onWrapUpdate = {this, [shown](Object& row, int, int index) {
                                  UIUtil::SetLabel(row, "label_Price",
                                                   Manage::Utility::GetMoneyText(shown[index].price));
                                  UIUtil::SetLabel(row, "label_Count", std::to_string(shown[index].count));
                                }};
  uiScrollView->SetWrapContents(Count(shown));
  uiScrollView->ResetPosition();
}

void AuctionRegistSamePlayerListUI::OnClickUp() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShowGrade(grade_ + 1);
}

void AuctionRegistSamePlayerListUI::OnClickDown() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShowGrade(grade_ - 1);
}
