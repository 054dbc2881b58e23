#include "team/editor/ExchangeMessages.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/SetInfo.h"
#include "cards/staff/StaffBase.h"
#include "team/roster/RosterMessages.h"

namespace Net::GProtocol {

using TeamManage::SetInfo;

namespace {

NamedCard Named(const PlayerBase& card) { return {card.uniqueID, card.playerID(), card.isMyPlayer}; }
NamedCard Named(const Ptr<StaffBase>& staff) {
  return staff ? NamedCard{staff->uniqueID, staff->staffID()} : NamedCard();
}

/// Names a card of the lineup. In a batting order the pitcher's turn at bat belongs to no particular card, but to the
/// starting pitcher of the day; so there a pitcher's card has the id 0.
NamedCard InLineup(const PlayerBase& card, const SetInfo& picks) {
  NamedCard named = Named(card);
  if (card.isPitcher() && !picks.isPitcherType()) named.uID = 0;
  return named;
}

}  // namespace

void OnSend_R_TEAMCARD_SWAPLINEUP(const SetInfo& picks) {
  OnSend_R_TEAMCARD_SWAPLINEUP(picks.rosterNo, InLineup(*picks.destPlayer(), picks),
                               InLineup(*picks.srcPlayer(), picks), picks.isPitcherType() || picks.isDH());
}

void OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(const SetInfo& picks) {
  OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(picks.rosterNo, Named(*picks.destPlayer()), Named(*picks.srcPlayer()),
                                        picks.isDH());
}

void OnSend_R_TEAMCARD_SWAPINVEN(const SetInfo& picks) {
  OnSend_R_TEAMCARD_SWAPINVEN(picks.rosterNo, Named(*picks.destPlayer()), Named(*picks.srcPlayer()));
}

void OnSend_R_TEAMSTAFF_SWAPINVEN(const SetInfo& picks) {
  Ptr<StaffBase> leaving = picks.destStaff, entering = picks.srcStaff;
  if (picks.isEmptyLineup) entering = std::exchange(leaving, nullptr);
  if (!entering) return Log::Error("OnSend_R_TEAMSTAFF_SWAPINVEN UID/ID is ERROR !!!!!");
  OnSend_R_TEAMSTAFF_SWAPINVEN(picks.rosterNo, Named(leaving), Named(entering));
}

}  // namespace Net::GProtocol
