/*
 * Shows the expected outcome of a trade and reports a press of the trade button through
 * onClickTradeBtn. The owner calls Apply after each change of the choice; the tab decides whether
 * the range reads as overall or as grade.
 */
#include "team/trade/widgets/TradeInfoUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TradeInfoUI)

static UIColor ColorOf(int figure) { return figure > 0 ? CustomColor::Color_12 : CustomColor::Color_03; }

std::string TradeInfoUI::OverallText(OfferRange range) { return Format("{0} - {1}", range.min, range.max); }

std::string TradeInfoUI::GradeText(OfferRange range) {
  constexpr StringId kGradeRange{941024};
  return Manage::Utility::GetStringFormat(kGradeRange, range.min, range.max);
}

void TradeInfoUI::Describe(Fields& f) {
  FIELDS(label_SuggestCnt, label_RangeTitle, label_Range, btn_Trade);
  METHOD(ClickTradeBtn);
}

void TradeInfoUI::Apply(Trade::StateType type, int suggestCnt, OfferRange range) {
  constexpr StringId kExpectedOverall{925706}, kExpectedGrade{941023};
  bool isPlayers = type == Trade::StateType::Player;
  UIUtil::SetLabel(label_SuggestCnt, std::to_string(suggestCnt), ColorOf(suggestCnt));
  UIUtil::SetLabel(label_RangeTitle, isPlayers ? kExpectedOverall : kExpectedGrade);
  // The sum stands for the whole range: 2 to 4 gives 6 and the colour of a positive figure, 0 to 0
  // the colour that a count of 0 has.
  UIUtil::SetLabel(label_Range, isPlayers ? OverallText(range) : GradeText(range), ColorOf(range.min + range.max));
  btn_Trade->SetEnabled(suggestCnt > 0);
}

void TradeInfoUI::ClickTradeBtn() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickTradeBtn();
}
