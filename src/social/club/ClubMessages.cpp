/*
 * Sends requests about the user's own club and its server, and writes the answers into
 * ClubManager. The reads follow the order of the fields in the packet, so moving one would shift
 * the values after it. Getting onto the club server takes two exchanges: R_CLUB_CONNECT yields the
 * address that is stored for CSERVER, and R_CLUB_USERJOIN then registers the user with the clubKey
 * that ClubManager holds, so that key must be set by then. A refused answer returns its result
 * before any club data changes.
 */
#include "social/club/ClubMessages.h"

#include "app/frame/BuildConfig.h"
#include "net/NetworkManager.h"
#include "net/Request.h"
#include "platform/ServiceModule.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"

namespace Net::GProtocol {

void OnRead_ClubDetail(PacketRead& in, Club::ClubBase& club) {
  uint8_t members, memberLimit;
  int emblemKey;
  in.Into(club.clubKey, club.clubName, emblemKey, club.nationNO, club.level, members, memberLimit, club.teampower,
          club.clubExp, club.actionPoint, club.description);
  // The low byte is iconID: a key of 0x04030201 gives icon 1, design 2, colour 3 and skin 4.
  club.emblem.SetEmblemKey(emblemKey);
  club.curMemberCnt = members;
  club.maxMemberCnt = memberLimit;
  // The text holds a line break as a backslash followed by n, two characters that become one real
  // line break here.
  club.description = Replace(club.description, "\\n", "\n");
  club.createTime = Club::Utility::GetLocalTime(in.ReadInt32());
  club.joinType = in.ReadEnum<Club::JoinType>();
  club.accessType = in.ReadEnum<Club::AccessType>();
  club.ranking = in.ReadInt32();
}

Result OnSend_R_CLUB_MYCLUB_INFO(bool isAwaited) {
  return RequestWith({.waiting = isAwaited}, PROTOCOL_TYPE::R_CLUB_MYCLUB_INFO);
}

Result OnRecv_A_CLUB_MYCLUB_INFO(PacketRead& in) {
  constexpr int kSlots = 5;
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_MYCLUB_INFO, in); !result.isOK()) return result;
  ClubManager& clubs = ClubManager::Inst();
  // Fills a copy of the stored club, so fields that the packet lacks, such as division, keep their
  // values.
  Club::ClubBase club = clubs.clubBase();
  OnRead_ClubDetail(in, club);
  club.SetClubPoint(in.ReadInt64());
  bool hasCheckedIn = in.ReadBoolean();
  uint8_t applicants = in.ReadByte();
  std::array<std::pair<int, int>, kSlots> equipped;
  for (auto& [buffID, seconds] : equipped) in.Into(buffID, seconds);

  clubs.clubBase() = club;
  clubs.dailyCheck.isCheck = hasCheckedIn;
  clubs.joinRecvCount = applicants;
  clubs.buffs().Initialize(club.level);
  // The pairs carry no slot number; their position, 0 to 4, is the slot.
  for (int slot = 0; auto [buffID, seconds] : equipped) clubs.buffs().Equip(slot++, buffID, seconds);
  return Result::OK;
}

Result OnRecv_E_CLUB_JOIN_FINISH(PacketRead& in, int& clubKey) {
  Result result(in.ReadByte());
  // A club key is read only for these three results. For the others the caller's clubKey stays as
  // it was.
  if (HasJoinedClub(result) || result == JoinResult::Waits) clubKey = in.ReadInt32();
  // With Waits the caller learns the key, but ClubManager stays unchanged because the user is no
  // member yet.
  if (!HasJoinedClub(result)) return result;
  ClubManager::Inst().clubBase().clubKey = clubKey;
  ClubManager::Inst().myMemberInfo->authLevel = ClubMemberLevel::Athlete;
  return result;
}

Result OnSend_R_CLUB_CONNECT() { return RequestWith({.waiting = false}, PROTOCOL_TYPE::R_CLUB_CONNECT); }

Result OnRecv_A_CLUB_CONNECT(PacketRead& in) {
  // Comes before the check, so that a refusal releases the request as well.
  Packet::Unlock(PROTOCOL_TYPE::R_CLUB_CONNECT);
  if (Result result(in.ReadByte()); !result.isOK()) return result;
  std::string address = in.ReadStringA();
  uint16_t port = in.ReadUInt16();
  NetworkManager::Inst().UpdateServerInfo(SERVER_TYPE::CSERVER, address, port);
  return Result::OK;
}

Result OnSend_R_CLUB_USERJOIN() {
  return RequestWith({.waiting = false}, PROTOCOL_TYPE_CX::R_CLUB_USERJOIN, Ascii{ServiceModule::GetPID()},
                     Ascii{BuildConfig::VersionName()}, uint8_t(BuildConfig::buildMarket()),
                     ClubManager::Inst().clubBase().clubKey);
}

Result OnRecv_A_CLUB_USERJOIN(PacketRead& in) {
  Packet::Unlock(PROTOCOL_TYPE_CX::R_CLUB_USERJOIN);
  Result result(in.ReadByte());
  if (result.isOK()) {
    Log::Info("[CLUB] CServer Connected !!");
  } else {
    // The server sends nothing more over this connection once it has refused the user. Close it, so that the next visit
    // to the club makes a new one.
    NetworkManager::Inst().Disconnect(SERVER_TYPE::CSERVER);
  }
  return result;
}

Result OnSend_R_CLUB_BUFF_INFO() { return Request(PROTOCOL_TYPE::R_CLUB_BUFF_INFO); }

Result OnRecv_A_CLUB_BUFF_INFO(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_BUFF_INFO, in); !result.isOK()) return result;
  // Braces evaluate their elements from left to right, which keeps the reads in packet order;
  // function arguments in parentheses would not guarantee that.
  auto owned = in.ReadList([&] { return Club::BuffUserData{in.ReadInt32(), in.ReadInt32()}; });
  auto slots = in.ReadList([&] { return std::tuple{in.ReadByte(), in.ReadInt32(), in.ReadInt32()}; });

  Club::Buffs& buffs = ClubManager::Inst().buffs();
  buffs.Clear();
  for (Club::BuffUserData& buff : owned) buffs.Add(std::move(buff));
  buffs.ResetSlot();
  for (auto [slot, buffID, seconds] : slots) buffs.Equip(slot, buffID, seconds);
  buffs.SetBuffEmptyList();
  return Result::OK;
}

Result OnRecv_E_CLUB_BUFF_CHANGE(PacketRead& in) {
  uint8_t slot;
  int buffID, seconds;
  in.Into(slot, buffID, seconds);
  ClubManager::Inst().buffs().Equip(slot, buffID, seconds);
  return Result::OK;
}

Result OnRecv_E_CLUB_LEVEL_UP(PacketRead& in) {
  int clubKey;
  uint8_t level, members, memberLimit;
  int64_t exp, actionPoint, clubPoint;
  in.Into(clubKey, level, exp, actionPoint, clubPoint, members, memberLimit);

  Club::ClubBase& club = ClubManager::Inst().clubBase();
  // A message about another club changes nothing and still counts as OK.
  if (clubKey != club.clubKey) return Result::OK;
  club.level = level;
  club.clubExp = exp;
  club.actionPoint = actionPoint;
  club.SetClubPoint(clubPoint);
  club.curMemberCnt = members;
  club.maxMemberCnt = memberLimit;
  ClubManager::Inst().buffs().UnLock(level);
  return Result::OK;
}

}  // namespace Net::GProtocol
