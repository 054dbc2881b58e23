/*
 * Asks the user to confirm a payment in tickets. RePotentialBoxUI and PotentialExSlotBoxUI turn a
 * price row into terms, and TicketBoxUI::Open shows them and ties OK to the caller's callback. The
 * box itself spends nothing: it reports whether the tickets are enough, and the caller decides
 * what follows.
 */
#include "team/growth/potential/TicketBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/growth/ManagePotentialExpansionTBL.h"
#include "cards/growth/PotentialAddStat.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/StatUtility.h"
#include "engine/scene/FieldList.h"
#include "team/growth/potential/PotentialCostTables.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("TeamManage/Upgrade/Potential/TicketBoxUI", TicketBoxUI)

using namespace Manage::Utility;

void TicketBoxUI::Open(UI slot, const Terms& terms, OnAnswer onAnswer) {
  auto box = MainUI::ActiveUI<TicketBoxUI>(slot, "TeamManage/Upgrade/Potential/TicketBoxUI");
  // If the box can't be shown, the callback is dropped without being called.
  if (!box) return;
  box->Apply(terms);
  // Counted once, when the box opens, and kept for OK. The answer therefore fits the numbers that
  // the user sees, even if the count changes meanwhile.
  bool isEnough = GetMyItemCount(terms.tickets) >= terms.needItemCount;
  box->onOk = [onAnswer = std::move(onAnswer), isEnough] { onAnswer(isEnough); };
}

void TicketBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Heading, label_Desc, label_Notice, label_MyItem, label_MyItemCount, label_NeedItem, label_NeedItemCount,
         texture_Ticket);
  METHOD(OnOk);
}

void TicketBoxUI::Apply(const Terms& terms) {
  constexpr UIColor kLacking{0xD5, 0x49, 0x49};
  int myItemCount = GetMyItemCount(terms.tickets);
  bool isEnough = myItemCount >= terms.needItemCount;
  UIUtil::SetLabel(label_Heading, terms.title);
  // The warning colour here depends on the terms, while the colour of the user's own count depends
  // on the tickets. The slot box sets no warning, so with too few tickets only the count stands
  // out.
  UIUtil::SetLabel(label_Desc, terms.desc, terms.isWarning ? kLacking : CustomColor::Color_07);
  UIUtil::SetLabel(label_Notice, terms.notice);
  UIUtil::SetLabel(label_MyItem, terms.myItem);
  UIUtil::SetLabel(label_NeedItem, terms.needItem);
  UIUtil::SetLabel(label_MyItemCount, GetMoneyText(myItemCount), isEnough ? CustomColor::Color_07 : kLacking);
  UIUtil::SetLabel(label_NeedItemCount, GetMoneyText(terms.needItemCount));
  const ItemTBLData* ticket = GetItemDataByCategory(terms.tickets);
  // Without an item for this category the picture is emptied, so that no earlier ticket stays in
  // view.
  UIUtil::SetTexture(texture_Ticket, ticket ? GetItemIcon(ticket->uID) : nullptr);
}

void RePotentialBoxUI::Open(const PotentialRefreshData* data, TicketBoxUI::OnAnswer onClickRePotential) {
  constexpr StringId kRedraw{926648}, kTooFewRedrawTickets{926652}, kAskToRedraw{926650}, kOkLeadsToShop{926653},
      kStepsAreLost{926651}, kYouHave{926654}, kYouNeed{926655};
  if (!data) return;
  constexpr auto kTickets = ITEM_EFFECT_CATEGORY::RePotentialTicket;
  // Must be the opposite of the test in TicketBoxUI::Open, since the texts announce what OK will
  // do. With 2 tickets of 3 the notice speaks of the shop and the callback gets false; with 3 it
  // warns that steps are lost and the callback gets true.
  bool isLacking = GetMyItemCount(kTickets) < data->needItemCount;
  TicketBoxUI::Open(UI::RePotentialBoxUI,
                    {.tickets = kTickets,
                     .needItemCount = data->needItemCount,
                     .title = kRedraw,
                     .desc = isLacking ? kTooFewRedrawTickets : kAskToRedraw,
                     .notice = isLacking ? kOkLeadsToShop : kStepsAreLost,
                     .myItem = kYouHave,
                     .needItem = kYouNeed,
                     .isWarning = isLacking},
                    std::move(onClickRePotential));
}

void PotentialExSlotBoxUI::Open(const PotentialAddStat& stat, const PotentialExpansionData* data,
                                TicketBoxUI::OnAnswer onClickExSlot) {
  constexpr StringId kExtraSlot{926658}, kAskToRaiseSlots{926659}, kSlotOutlastsRedraw{926660}, kYouHave{926661},
      kYouNeed{926662};
  if (!data) return;
  // One box sells one slot: with 4 steps open, extra ones included, the text asks about going from
  // 4 to 5.
  int open = stat.openSum();
  TicketBoxUI::Open(UI::PotentialExSlotBoxUI,
                    {.tickets = ITEM_EFFECT_CATEGORY::ExSlotTicket,
                     .needItemCount = data->needItemCount,
                     .title = kExtraSlot,
                     .desc = GetStringFormat(kAskToRaiseSlots, GetAddStatName(stat.addStat), open, open + 1),
                     .notice = kSlotOutlastsRedraw,
                     .myItem = kYouHave,
                     .needItem = kYouNeed},
                    std::move(onClickExSlot));
}
