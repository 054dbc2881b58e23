#include "team/roster/RosterMessages.h"

#include "cards/CardManager.h"
#include "net/Request.h"
#include "team/roster/LineupEntry.h"
#include "team/roster/RosterManager.h"
#include "user/results/Balances.h"

namespace Net::GProtocol {

Result OnSend_R_ROSTER_PURCHASE(uint8_t rosterNo) { return Request(PROTOCOL_TYPE::R_ROSTER_PURCHASE, rosterNo); }

Result OnRecv_A_ROSTER_PURCHASE(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_ROSTER_PURCHASE, in); !result.isOK()) return result;
  int rosterNo = in.ReadByte();
  int64_t cash = in.ReadInt64();
  auto lineup = in.ReadList([&] { return LineupEntry::Read(in); });
  if (rosterNo < 1 || rosterNo > Roster::maxRosterNo) return Result::Missing;

  Ptr<Roster> roster = RosterManager::Inst().BuildRoster(rosterNo);
  for (const LineupEntry& entry : lineup) {
    roster->ApplyLineup(entry.slot, entry.position, CardManager::Inst().FindCard(entry.uniqueID), entry.isWithDH);
  }
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  return Result::OK;
}

}  // namespace Net::GProtocol
