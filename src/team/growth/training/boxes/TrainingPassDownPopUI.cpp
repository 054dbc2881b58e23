/*
 * Fills the popup that asks before a trained phase moves to another card. The caller passes in the
 * price, already settled as items or diamonds, and the popup only shows it beside the phase's
 * grade and the user's count of items.
 */
#include "team/growth/training/boxes/TrainingPassDownPopUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/growth/training/TrainingPrices.h"
#include "team/growth/training/panels/TrainingGradeInfo.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/Teammanage/TrainingPassDownPopupUI", TrainingPassDownPopUI)

Ref<TrainingPassDownPopUI> TrainingPassDownPopUI::Open(Callback<> onOk, const PlayerBase& source, TrainingPhase phase,
                                                       const PassDownPrice& price) {
  constexpr StringId kAskToPassDown{925688}, kYourTickets{925692};
  using Manage::Utility::GetStringFormat;
  auto popup =
      MainUI::ActiveUI<TrainingPassDownPopUI>(UI::TrainingPassDownPopUI, "BoxUI/Teammanage/TrainingPassDownPopupUI");
  if (!popup) return {};
  popup->onOk = std::move(onOk);
  popup->gradeInfo->Apply(source, phase);
  UIUtil::SetLabel(popup->label_Message, GetStringFormat(kAskToPassDown, ToInt(phase)));
  UIUtil::SetLabel(popup->label_TicketCount, GetStringFormat(kYourTickets, price.ticketCount));
  // Sets what the price is counted in, which may be the pass-down item or diamonds.
  popup->cost->SetItem(price.itemID);
  // The amount stands for both the original and the final price, with a rate of 0, since passing
  // down has no discount.
  popup->cost->Apply(price.amount, price.amount, 0);
  return popup;
}

void TrainingPassDownPopUI::Describe(Fields& f) {
  // The base registers the grade panel, the price and the OK handler that this popup also uses.
  TrainingQuestionUI::Describe(f);
  FIELDS(label_Message, label_TicketCount);
}
