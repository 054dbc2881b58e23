#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/loading/DataLoader.h"
#include "match/core/loading/GameLoader.h"
#include "match/core/loading/TeamSections.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "net/Request.h"
#include "team/roster/TeamPowerManager.h"
#include "user/UserBase.h"

using namespace Match;
using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

xTeamLoadData ReadComputerTeam(PacketRead& in) {
  int teamUID = in.ReadInt32();
  if (teamUID == 0) {
    Log::Error("nTeamUID is 0 !!!!!!!!!!!!!!!!!!!");
    teamUID = 1;
  }
  bool isTeamID = in.ReadByte() == 1;
  xTeamLoadData team{.userID = in.ReadInt32() * 10,
                     .teamID = isTeamID ? teamUID : Manage::Utility::GetTeamIDFromTeamNO(teamUID)};
  in.ReadBytes(3);
  team.teamName = in.ReadString();
  team.countryCode = in.ReadByte();
  team.starter = in.ReadByte();
  in.Into(team.pitcherPower, team.batterPower);
  return team;
}

xTeamLoadData UserTeam(int rosterNo) {
  const UserBase& user = UserBase::Inst();
  return {.userID = user.nUserKey(),
          .teamID = user.TeamID(),
          .teamName = user.TeamName,
          .isUserTeam = true,
          .countryCode = user.nNation,
          .pitcherPower = TeamPowerManager::Inst().GetTeamPitcherPower(rosterNo),
          .batterPower = TeamPowerManager::Inst().GetTeamBatterPower(rosterNo)};
}

void ReadTeamBlocks(PacketRead& in, DataLoader& data) {
  const std::array teams{&data.awayTeamData, &data.homeTeamData};
  for (auto* team : teams) OnRead_UNIFORM(in, *team);
  for (auto* team : teams) team->teamAbilityIDs = OnRead_TEAMABILITY(in);
  for (auto* team : teams) team->staffs = OnRead_A_STAFF_INFO(in);
  for (auto* team : teams) team->players = OnRead_PLAYER_LIST(in);
  for (auto* team : teams) OnRead_PLAYER_STAT(in, team->players);
  for (auto* team : teams) OnRead_A_STAFF_STAT(in, team->staffs);
  for (auto section : {OnRead_MyPlayer_LIST, OnRead_MyPlayer_PITCHINGTYPE, OnRead_MyPlayer_GROWSTAT,
                       OnRead_MyPlayer_POSITIONFORM, OnRead_MyPlayer_POSITIONCOMPETENCE}) {
    for (auto* team : teams) section(in, team->myPlayers);
  }
  for (auto* team : teams) team->lstAbilityBonusStat = OnRead_TeamAbility_BONUS_STAT(in);
}

}  // namespace

Result OnSend_R_CHALLENGE_MATCHSTART(const Challenge::ListInfo& listInfo) {
  const ChallengeManager& challengeMgr = ChallengeManager::Inst();
  return Request(R_CHALLENGE_MATCHSTART, !listInfo.isUser, listInfo.teamUID, listInfo.gameIndex,
                 uint8_t(listInfo.rankType), uint8_t(listInfo.actionType), uint8_t(challengeMgr.playType),
                 uint8_t(listInfo.rank), uint8_t(challengeMgr.playRoster));
}

Result OnRecv_A_CHALLENGE_MATCHSTART(PacketRead& in) {
  if (Result result = Answer(R_CHALLENGE_MATCHSTART, in); !result.isOK()) return result;
  DataLoader data;
  auto game = MakePtr<GameLoader>();
  data.homeTeamData = ReadComputerTeam(in);
  game->playType = in.ReadBoolean() ? PlayType::Simul : PlayType::Play;
  data.awayTeamData = UserTeam(in.ReadByte());
  game->playInningType = InningType(in.ReadInRange(0, ToInt(InningType::Bottom)));
  game->playInning = in.ReadInRange(1, kRegulationInnings);
  ReadTeamBlocks(in, data);

  game->homeTeamInfo.userID = data.homeTeamData.userID;
  game->homeTeamInfo.teamID = data.homeTeamData.teamID;
  data.rules.gameInning = kRegulationInnings + 1 - game->playInning;
  data.rules.finishInning = kRegulationInnings;
  data.rules.gameLevel = GameLevel::VeryHard;
  data.rules.stadiumID = Manage::Utility::GetStadiumIDFromTeamID(data.homeTeamData.teamID);
  DataManager& setUp = ChallengeManager::matchDataMgr();
  if (!data.ApplyMatchData(setUp) || !setUp.ApplyGameLoader(game)) return Result::Failed;
  for (auto side : {Match::FieldType::Away, Match::FieldType::Home})
    TurnVersus::Utility::BuildRealPlayerRecords(setUp, side);
  return Result::OK;
}

}  // namespace Net::GProtocol
