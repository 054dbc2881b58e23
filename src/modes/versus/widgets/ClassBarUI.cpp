/*
 * Draws the user's points as a bar with up to two zone marks and a line of text. The places on the
 * bar come ready from the caller, while the balance in `info` picks the text and the colours, so
 * both have to be based on the same points.
 */
#include "modes/versus/widgets/ClassBarUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "modes/versus/VersusInfo.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/ClassBarUI", ClassBarUI)

void ClassBarUI::Describe(Fields& f) {
  FIELDS(label_RankingPoint, sprite_CurrPoint, pb_RankingPoint, pb_Degrade, pb_Upgrade);
}

void ClassBarUI::Apply(const VersusInfo& info, const Marks& marks) {
  constexpr StringId kForPromotion{912020}, kToStayUp{912021}, kPoints{912019};
  using namespace CustomColor;
  pb_RankingPoint->Set(marks.points);
  for (auto [bar, mark] : {std::pair(pb_Degrade, marks.demotion), std::pair(pb_Upgrade, marks.promotion)}) {
    // A missing mark hides its bar, and the 0 below is then only a filler.
    UIUtil::SetActive(bar, mark.has_value());
    bar->Set(mark.value_or(0));
  }

  auto show = [&](const Text& text, UIColor textColor, UIColor barColor) {
    UIUtil::SetLabel(label_RankingPoint, text, textColor);
    UIUtil::SetColor(sprite_CurrPoint, barColor);
  };
  switch (info.GetBalance(true)) {
    case Versus::eBalanceType::Challenger:
      return show(kForPromotion, Color_17, Color_17);
    case Versus::eBalanceType::Demotion:
      return show(kToStayUp, Color_15, Color_15);
    case Versus::eBalanceType::Rank:
      // Only this text contains the points, and only here do text and marker differ in colour.
      return show(Manage::Utility::GetStringFormat(kPoints, info.nowRankPoint()), Color_07, Color_22);
  }
}
