/*
 * Fills a table of overalls and ticket costs from the same rows that set the price in the ticket
 * box.
 */
#include "team/recruit/tickets/AuctionRecruitTicketTooltipUI.h"

#include "app/text/TextUtility.h"
#include "economy/market/MarketTables.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionRecruitTicketTooltipUI)

void AuctionRecruitTicketTooltipUI::Describe(Fields& f) {
  FIELDS(object_MainGroup, label_Grade, label_Point);
  METHOD(OnPressTip);
  METHOD(OnReleaseTip);
}

void AuctionRecruitTicketTooltipUI::Apply() {
  constexpr StringId kOrMore{933204};
  const auto& bands = MarketPremiumTBL::Rows();
  // Stops at the shorter of table and layout, so surplus labels keep their text. label_Point needs
  // at least as many entries as are filled from label_Grade.
  for (int row = 0; row < std::min(Count(bands), Count(label_Grade)); ++row) {
    UIUtil::SetLabel(label_Grade[row], Manage::Utility::GetStringFormat(kOrMore, bands[row].nPlayerOvrMin));
    UIUtil::SetLabel(label_Point[row], std::to_string(bands[row].nItemValue));
  }
}

// Also runs from OnDisable, so the table doesn't stay active when the component is disabled during
// a press.
void AuctionRecruitTicketTooltipUI::OnReleaseTip() { UIUtil::SetActive(object_MainGroup, false); }
