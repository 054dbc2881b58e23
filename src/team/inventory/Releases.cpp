/*
 * Releases player and staff cards for gold once the user agrees. Asking checks the ids, adds up
 * the gold and opens a box; OK moves the ids from a `temp` list to an `unsent` list and sends the
 * first request. The handler of the server's answer then sends the next portion, until the list is
 * empty or a request fails. Players and staff follow the same path with separate lists and
 * protocols. The lists outlive the calls, so a newly confirmed release replaces whatever was still
 * unsent.
 */
#include "team/inventory/Releases.h"

#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "cards/resources/CardUtility.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffManager.h"
#include "cards/utility/GearLoss.h"
#include "net/Packet.h"
#include "net/Refuse.h"
#include "team/inventory/ManagePlayerReleaseTBL.h"
#include "team/inventory/ManageStaffReleaseTBL.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

using namespace Net;

using Manage::Utility::GetStringFormat;

namespace {

/// `temp...` are the ids of the cards that the open box asks about. `unsent...` are those whose release the user has
/// confirmed, but which no request has named yet.
std::vector<int> tempRelUIDs, tempRelStaffUIDs, unsentUIDs, unsentStaffUIDs;

// Names the first card and, if there are several, how many others there are.
std::string NameCards(const PlayerBase& first, int count, StringId one, StringId several) {
  // The number passed leaves out the card that is named: three cards give `several` with 2, one
  // card gives `one` with 0.
  return GetStringFormat(count > 1 ? several : one, Card::Utility::GetYearText(first.playerData.get()), first.name(),
                         count - 1);
}

std::string NameStaff(const StaffBase& first, int count, StringId one, StringId several) {
  return GetStringFormat(count > 1 ? several : one, first.fullName(), count - 1);
}

// Sends as many of the ids as one request can name. Leaves out cards that have gone while the user was thinking.
template <class Owner>
void SendSome(std::vector<int>& unsent, Result (*send)(const std::vector<int>&)) {
  // Runs before every request, so a card that disappears between two portions is dropped as well.
  std::erase_if(unsent, [](int uID) { return !Owner::Inst().FindCard(uID); });
  if (unsent.empty()) return;
  auto end = unsent.begin() + std::min(Count(unsent), GProtocol::kMostCardsPerRequest);
  // The braces copy the portion into a new vector, and the request goes out before anything is
  // erased. Success removes just that portion; a failed send empties the list, so no later answer
  // carries on with it.
  unsent.erase(unsent.begin(), send({unsent.begin(), end}).isOK() ? end : unsent.end());
}

void OnMsgPlayerRelease(MsgID id) {
  // Takes the ids whichever button was pressed, so Cancel forgets them too.
  std::vector<int> uIDs = std::exchange(tempRelUIDs, {});
  // Returning here while the protocol is locked leaves `unsentUIDs` as it was, so a running
  // release keeps its remaining ids.
  if (id != MsgID::Ok || Packet::IsLock(PROTOCOL_TYPE::R_TEAMCARD_RELEASE)) return;
  unsentUIDs = std::move(uIDs);
  SendSome<CardManager>(unsentUIDs, GProtocol::OnSend_R_TEAMCARD_RELEASE);
}

void OnMsgStaffRelease(MsgID id) {
  std::vector<int> uIDs = std::exchange(tempRelStaffUIDs, {});
  if (id != MsgID::Ok || Packet::IsLock(PROTOCOL_TYPE::R_TEAMSTAFF_RELEASE)) return;
  unsentStaffUIDs = std::move(uIDs);
  SendSome<StaffManager>(unsentStaffUIDs, GProtocol::OnSend_R_TEAMSTAFF_RELEASE);
}

}  // namespace

// Opens the box only if the whole list passes. The first id that is not found, or whose card has
// no release row, ends the call with a message.
void Releases::AskForPlayers(const std::vector<int>& uIDs) {
  constexpr StringId kCardNotFound{929226}, kNotReleasable{929227}, kAskToReleaseOne{929224},
      kAskToReleaseSeveral{929225};
  if (uIDs.empty()) return MessageUI::Active(GetStringFormat(kCardNotFound, "--"));
  int64_t gold = 0;
  CardList cards;
  for (int uID : uIDs) {
    Ptr<PlayerBase> card = cards.emplace_back(CardManager::Inst().FindCard(uID));
    if (!card) return MessageUI::Active(GetStringFormat(kCardNotFound, uID));
    // A rental card adds no gold and needs no release row, but it stays in `cards` and `uIDs`, so
    // it is counted in the question and sent with the rest.
    if (card->isRentalCard()) continue;
    const ManagePlayerReleaseData* row = ManagePlayerReleaseTBL::GetData(card->overall());
    if (!row)
      return MessageUI::Active(
          GetStringFormat(kNotReleasable, card->cardKind(), int{card->playerEnchant}, card->overall()));
    gold += row->releaseReturn;
  }
  // `cards[0]` exists and is not null here, because an empty list or a missing card has already
  // returned.
  std::string question = NameCards(*cards[0], Count(cards), kAskToReleaseOne, kAskToReleaseSeveral);
  MessageBoxUI::Open({.msgType = MsgType::OkCancel,
                      .msg = Manage::Utility::WithGearLoss(question, cards),
                      .onMsg = &OnMsgPlayerRelease},
                     {.nGold = gold});
  // Set the ids only after the box has opened, so that OK never releases other cards than the box names.
  tempRelUIDs = uIDs;
}

Result Releases::OnPlayersReleased(PacketRead& in, std::vector<Ptr<PlayerBase>>& players) {
  constexpr StringId kOneReleased{929229}, kSeveralReleased{929228};
  Result result = GProtocol::OnRecv_A_TEAMCARD_RELEASE(in, players);
  if (!players.empty()) MessageUI::Active(NameCards(*players[0], Count(players), kOneReleased, kSeveralReleased));
  MainTopUI::RefreshMyMoney();
  // After a refusal the rest is dropped, and the call below then finds an empty list and sends
  // nothing.
  if (!result.isOK()) unsentUIDs.clear();
  SendSome<CardManager>(unsentUIDs, GProtocol::OnSend_R_TEAMCARD_RELEASE);
  return result;
}

void Releases::AskForStaff(const std::vector<int>& uIDs) {
  constexpr StringId kStaffNotFound{941103}, kNotReleasable{941113}, kAskToReleaseOne{941114},
      kAskToReleaseSeveral{941115};
  if (uIDs.empty()) return MessageUI::Active(GetStringFormat(kStaffNotFound, "--"));
  int64_t gold = 0;
  for (int uID : uIDs) {
    Ptr<StaffBase> staff = StaffManager::Inst().FindCard(uID);
    if (!staff) return MessageUI::Active(GetStringFormat(kStaffNotFound, uID));
    // The gold for staff depends on the grade alone, where that for players goes by the overall
    // value.
    const ManageStaffReleaseData* row = ManageStaffReleaseTBL::GetData(staff->grade());
    if (!row) return MessageUI::Active(GetStringFormat(kNotReleasable, int{staff->grade()}));
    gold += row->releaseReturn;
  }
  MessageBoxUI::Open(
      {.msgType = MsgType::OkCancel,
       .msg = NameStaff(*StaffManager::Inst().FindCard(uIDs[0]), Count(uIDs), kAskToReleaseOne, kAskToReleaseSeveral),
       .onMsg = &OnMsgStaffRelease},
      {.nGold = gold});
  tempRelStaffUIDs = uIDs;
}

Result Releases::OnStaffReleased(PacketRead& in) {
  constexpr StringId kOneReleased{941117}, kSeveralReleased{941116}, kStaffGone{941129}, kStaffLocked{925589};
  std::vector<Ptr<StaffBase>> staffs;
  Result result = GProtocol::OnRecv_A_TEAMSTAFF_RELEASE(in, staffs);
  // Staff may have been released even if the list comes back short; with an empty list no message
  // is shown.
  if (!staffs.empty()) MessageUI::Active(NameStaff(*staffs[0], Count(staffs), kOneReleased, kSeveralReleased));
  if (!result.isOK()) {
    unsentStaffUIDs.clear();
    using enum GProtocol::StaffReleaseRefusal;
    Refuse(result, {{NoSuchCard, kStaffGone}, {Locked, kStaffLocked}});
  }
  SendSome<StaffManager>(unsentStaffUIDs, GProtocol::OnSend_R_TEAMSTAFF_RELEASE);
  return result;
}
