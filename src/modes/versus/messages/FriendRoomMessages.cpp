#include "modes/versus/messages/FriendRoomMessages.h"

#include "cards/equipment/UniformUtility.h"
#include "cards/myplayer/MyPlayerGrowth.h"
#include "cards/rosters/xPlayerData.h"
#include "cards/utility/SearchUtility.h"
#include "modes/versus/VersusManager.h"
#include "net/Request.h"
#include "social/friends/FriendManager.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

Result AnswerInvitation(const SendOptions& options, PROTOCOL_TYPE id) {
  VersusInvitation& invitation = VersusManager::Inst().vsInvitation;
  if (!invitation.isActive()) {
    Log::Warning("[VERSUS] invitation isn't active");
    return Result(0, 2001);
  }
  Result sent = RequestWith(options, id, invitation.exerciseID);
  if (sent.isOK()) invitation.Break();
  return sent;
}

/// With `hasUniform`, the team's uniform is among the pitcher's fields.
Ptr<PlayerBase> ReadPitcher(PacketRead& in, Versus::MatchTeam& team, bool hasUniform) {
  Match::xMyPlayerData created;
  Match::xPlayerData& card = created.xplayerData;
  in.Into(card.playerID, card.isMyPlayer, card.uniqueID, card.playerName);
  created.mainPosition = in.ReadEnum<PlayerPosition, int8_t>();
  created.teamID = in.ReadByte();
  in.Into(created.pitchingForm, created.tendency);
  created.hand = in.ReadByte();
  auto growth = MyPlayerGrowth::Read(in);
  created.positionGrowStat = growth.positions;
  created.pitchGrowStat = growth.pitches;
  created.growAddStat = growth.stats;
  card.enchant = in.ReadByte();
  card.addStat = ReadArray<uint8_t, kStatCount>(in);
  card.playStyle = in.ReadEnum<PlayStyle>();
  in.Into(card.rank, card.isAwakening);
  card.potentialGrade = in.ReadEnum<PotentialGrade>();
  card.isStatTransfer = in.ReadBoolean();
  if (hasUniform) team.teamUniformID = Manage::Utility::GetUniformSpecID(in.ReadInt32());
  card.equipItemIDs = ReadArray<int, 6>(in);
  if (card.isMyPlayer) return created.BuildPlayer()->playerBase;
  Ptr<PlayerBase> pitcher = team.userKey != 0 ? card.BuildPlayer() : nullptr;
  if (pitcher) growth.ApplyStats(*pitcher);
  return pitcher;
}

void ReadChoices(PacketRead& in, Versus::MatchTeam& team, bool hasUniform) {
  team.roster = in.ReadByte();
  team.teamAbilityIDs = ReadArray<int, 5>(in);
  team.starter = in.ReadByte();
  team.pitcher = ReadPitcher(in, team, hasUniform);
}

void ReadRules(PacketRead& in, VersusSetInfo& settings) {
  settings.SetVersusType(in.ReadByte());
  settings.ruleType = in.ReadEnum<Match::GameRule>();
  settings.inningType = in.ReadEnum<Versus::eInningType>();
}

Versus::MatchTeam ReadSide(PacketRead& in, bool isPlayTeam) {
  Versus::MatchTeam team;
  team.isPlayTeam = isPlayTeam;
  team.userKey = in.ReadInt32();
  team.userDevision = in.ReadByte();
  team.teamID = in.ReadInt32();
  team.nation = in.ReadByte();
  team.teamName = in.ReadString();
  ReadChoices(in, team, true);
  return team;
}

}  // namespace

Result OnRecv_E_EXERCISE_INVITE(PacketRead& in) {
  VersusInvitation sent{in.ReadUInt32(), in.ReadString(), in.ReadInt32()};
  VersusManager::Inst().vsInvitation.Active(sent.exerciseID, sent.userName, sent.TeamNo);
  return Result::OK;
}

Result OnSend_R_EXERCISE_INVITE_JOIN(int /*playRosterNo*/) { return AnswerInvitation({}, R_EXERCISE_INVITE_JOIN); }
Result OnSend_N_EXERCISE_INVITE_DENY() {
  return AnswerInvitation({.lock = false, .waiting = false}, N_EXERCISE_INVITE_DENY);
}
Result OnRecv_A_EXERCISE_INVITE_JOIN(PacketRead& in) { return Answer(R_EXERCISE_INVITE_JOIN, in); }

Result OnRecv_E_EXERCISE_INFO(PacketRead& in) {
  VersusInfo room = VersusManager::Inst().vsFriendly();
  VersusSetInfo& settings = room.setInfo;
  bool isHome = in.ReadInRange(0, 1) == 1;
  settings.isRoomLock = !in.ReadBoolean();
  ReadRules(in, settings);
  settings.stadiumID = in.ReadInt32();
  settings.IsReady = 0;
  room.vsMatchInfo.awayTeam = ReadSide(in, !isHome);
  room.vsMatchInfo.homeTeam = ReadSide(in, isHome);

  VersusManager::Inst().SetModeType(Versus::eModeType::Friendly);
  VersusManager::Inst().vsFriendly() = std::move(room);
  return Result::OK;
}

Result OnSend_N_EXERCISE_MATCH_INFO(int nStadiumID, uint8_t btVersusType, uint8_t btActionType, uint8_t btMatchInning) {
  return Notify(N_EXERCISE_MATCH_INFO, nStadiumID, btVersusType, btActionType, btMatchInning);
}

Result OnRecv_E_EXERCISE_MATCH_INFO(PacketRead& in) {
  VersusSetInfo settings = VersusManager::Inst().vsFriendly().setInfo;
  settings.stadiumID = in.ReadInt32();
  ReadRules(in, settings);
  VersusManager::Inst().vsFriendly().setInfo = settings;
  return Result::OK;
}

Result OnSend_N_EXERCISE_PLAYER_INFO(uint8_t btRosterNum, int btPitcherIndex) {
  return Notify(N_EXERCISE_PLAYER_INFO, btRosterNum, uint8_t(btPitcherIndex));
}

Result OnRecv_E_EXERCISE_PLAYER_INFO(PacketRead& in) {
  Versus::MatchInfo room = VersusManager::Inst().vsFriendly().vsMatchInfo;
  for (Versus::MatchTeam* team : {&room.awayTeam, &room.homeTeam}) {
    team->userKey = in.ReadInt32();
    ReadChoices(in, *team, false);
  }
  VersusManager::Inst().vsFriendly().vsMatchInfo = std::move(room);
  return Result::OK;
}

Result OnSend_N_EXERCISE_READY(uint8_t btReady) { return Notify(N_EXERCISE_READY, btReady); }

Result OnRecv_E_EXERCISE_READY(PacketRead& in) {
  VersusManager::Inst().vsFriendly().setInfo.IsReady = in.ReadByte();
  return Result::OK;
}

Result OnSend_N_EXERCISE_START() { return Notify(N_EXERCISE_START); }
Result OnRecv_E_EXERCISE_START(PacketRead& in) { return Result(in.ReadByte()); }
Result OnSend_R_EXERCISE_PLAYER_EXIT() { return Request(R_EXERCISE_PLAYER_EXIT); }
Result OnRecv_A_EXERCISE_PLAYER_EXIT(PacketRead& in) { return Answer(R_EXERCISE_PLAYER_EXIT, in); }

Result OnSend_R_EXERCISE_FRIEND() { return Request(R_EXERCISE_FRIEND); }

Result OnRecv_A_EXERCISE_FRIEND(PacketRead& in) {
  Answered(R_EXERCISE_FRIEND);
  auto friends = in.ReadList([&] {
    FriendData pal;
    pal.friendTeamNo = in.ReadByte();
    in.Into(pal.friendIndex, pal.friendDivision, pal.friendName);
    return pal;
  });
  FriendManager::Inst().Clear();
  for (const FriendData& pal : friends)
    FriendManager::Inst().AddFriend(FriendType::Accept, MakePtr<FriendData>(pal), false);
  return Result::OK;
}

Result OnSend_R_EXERCISE_CREATE(const VersusSetInfo& setInfo) {
  return Request(R_EXERCISE_CREATE, setInfo.IsOpenMatch(), setInfo.btVersusType(), setInfo.btMatchInning(),
                 setInfo.btRosterNum());
}

Result OnRecv_A_EXERCISE_CREATE(PacketRead& in) {
  if (Result result = Answer(R_EXERCISE_CREATE, in); !result.isOK()) return result;
  VersusSetInfo settings = VersusManager::Inst().vsFriendly().setInfo;
  settings.isRoomLock = !in.ReadBoolean();
  settings.SetVersusType(in.ReadByte());
  settings.inningType = in.ReadEnum<Versus::eInningType>();
  settings.stadiumID = in.ReadInt32();
  settings.SetPlayRoster(in.ReadByte());
  VersusManager::Inst().vsFriendly().setInfo = settings;
  return Result::OK;
}

Result OnSend_R_EXERCISE_QUICK_JOIN(const VersusSetInfo& setInfo) {
  return Request(R_EXERCISE_QUICK_JOIN, setInfo.btVersusType(), setInfo.btMatchInning(), setInfo.btRosterNum());
}
Result OnRecv_A_EXERCISE_QUICK_JOIN(PacketRead& in) { return Answer(R_EXERCISE_QUICK_JOIN, in); }
Result OnSend_R_EXERCISE_QUICK_JOIN_CANCEL() { return Request(R_EXERCISE_QUICK_JOIN_CANCEL); }
Result OnRecv_A_EXERCISE_QUICK_JOIN_CANCEL(PacketRead& in) { return Answer(R_EXERCISE_QUICK_JOIN_CANCEL, in); }

Result OnSend_R_EXERCISE_PLAYER_KICK(int userKey) { return Request(R_EXERCISE_PLAYER_KICK, userKey); }
Result OnRecv_A_EXERCISE_PLAYER_KICK(PacketRead& in) { return Answer(R_EXERCISE_PLAYER_KICK, in); }

Result OnRecv_E_EXERCISE_MATCHSTART(PacketRead& in) {
  constexpr int kRestAfterMatch = 30;
  for (int uniqueID : in.ReadIDs()) {
    if (Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uniqueID)) card->SetRemainRecharter(kRestAfterMatch);
  }
  return Result::OK;
}

}  // namespace Net::GProtocol
