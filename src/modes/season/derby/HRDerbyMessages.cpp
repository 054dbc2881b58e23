/*
 * Sends the derby's requests and reads the answers into the bracket. An info answer either brings
 * a whole derby, which is rebuilt from batters, stats and past results, or makes the client pick
 * the batters. The start request then sends these picks, and its answer must name the same ones.
 * Match start and load set up both turns of the user's pairing, match end moves the derby's state
 * on, and the end answer brings the gold and items.
 */
#include "modes/season/derby/HRDerbyMessages.h"

#include "app/frame/Assert.h"
#include "cards/equipment/EquipUtility.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/records/BatterRecord.h"
#include "cards/utility/SearchUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HomerunRankers.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemLists.h"

using namespace Match;
using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

/// The messages carry distances in thousandths of a metre.
constexpr float kDistanceScale = 1000;

// For failures found on the client, which are logged. A refusal by the server is returned without
// this.
Result Fail(Result result) {
  LogMistake();
  return result;
}

// One batter as the server describes him. The fields are read in three groups because the head
// comes first in both messages, but the info answer has the gear before the marks and the start
// answer has it after them.
struct EntrantOnWire {
  static EntrantOnWire ReadHead(PacketRead& in) {
    EntrantOnWire it;
    in.Into(it.number, it.teamID, it.uniqueID, it.playerID, it.enchant, it.skillID);
    return it;
  }
  void ReadGear(PacketRead& in) {
    equipment = ReadArray<int, 6>(in);
    in.Into(rank);
  }
  void ReadMarks(PacketRead& in) {
    in.Into(isMyPlayer, isAwakened);
    potentialGrade = in.ReadEnum<PotentialGrade>();
    in.Into(isStatTransfer);
  }

  // Equipment and skill are set for every batter. The lookup of the user's card repeats the one in
  // `NewEntrantCard`: if it finds nothing, the batter got a new card, which still needs the values
  // below.
  void Complete(const HRDerbyPlayer& entrant) const {
    PlayerBase& card = *entrant.player;
    Equip::Utility::PutOn(card, equipment);
    card.skillUID = skillID;
    // A copy of the user's card already has the values that follow.
    if (isMyPlayer || (entrant.isUserCtrl && Manage::Utility::FindPlayerCard(uniqueID))) return;
    card.SetEnchant(enchant);
    card.SetPlayerRank(rank);
    card.Set_Awakening(isAwakened);
    card.Set_PotentialGrade(potentialGrade);
    card.isVaildStatTransfers = isStatTransfer;
    card.playStyle = Season::Utility::GetAIPlayStyle(playerID);
  }

  // Puts the batter into the bracket. The team ID is converted first, because it is compared with
  // the user's team and stored in the entrant. If there is no card, the batter is left out.
  void Enter() const {
    int club = season().ConvertToUserTeamID(teamID);
    bool isUsers = club == season().userTeamID();
    auto enter = [&](auto card) {
      if (!card) return;
      auto entrant = MakePtr<HRDerbyPlayer>(card, number, club, isUsers);
      // A new card is built from the player ID, so it gets the server's unique ID here.
      entrant->player->uniqueID = uniqueID;
      Complete(*entrant);
      derbyMgr().ApplyRanker(entrant);
    };
    isMyPlayer ? enter(Season::NewCreatedEntrant(isUsers, uniqueID))
               : enter(Season::NewEntrantCard(isUsers, uniqueID, playerID, enchant, rank));
  }

  uint8_t number = 0, enchant = 0, rank = 0;
  int teamID = 0, uniqueID = 0, playerID = 0, skillID = 0;
  std::array<int, 6> equipment{};
  bool isMyPlayer = false, isAwakened = false, isStatTransfer = false;
  PotentialGrade potentialGrade{};
};

struct StatOnWire {
  int number;
  PlayerAddStat kind;
  int value;
};

std::vector<StatOnWire> ReadStats(PacketRead& in) {
  // The braces matter: a braced list is evaluated from left to right, which keeps the reads in the
  // order of the packet. Function arguments have no such guarantee.
  return in.ReadList([&] { return StatOnWire{in.ReadInt32(), in.ReadEnum<PlayerAddStat>(), in.ReadByte()}; });
}

/// False if a value belongs to none of the batters.
bool ApplyStats(const std::vector<StatOnWire>& stats, StatusCategory layer) {
  // Values with an unknown number are skipped, and the others are still applied. In the `Grow`
  // layer a 0 isn't written, so the card keeps what it has there. In other layers a 0 is written.
  bool isWhole = true;
  for (const StatOnWire& stat : stats) {
    Ptr<HRDerbyPlayer> entrant = derbyMgr().players.GetPlayer(stat.number);
    if (entrant && (stat.value > 0 || layer != StatusCategory::Grow))
      entrant->player->playerStatus[layer].Set(stat.kind, stat.value);
    isWhole &= static_cast<bool>(entrant);
  }
  return isWhole;
}

/// The user-created player in the derby. `A_SEASON_HRDERBY_INFO` and `A_SEASON_HRDERBY_START` end with these fields,
/// even if no such player takes part.
struct CreatedPlayerOnWire {
  // The growth list comes first in the packet, and the initializer reads it before the body reads
  // the rest.
  explicit CreatedPlayerOnWire(PacketRead& in) : growth(ReadStats(in)) {
    in.Into(number, backNo, tendency, handType, formSubSection, specialMotionID, teamNo, mainPosition, hand);
    name = in.ReadString();
    costume = ReadArray<int, 10>(in);
  }

  // The batters must have been entered before this, since both the growth values and the player
  // are found by entry number. If the number belongs to no created player, the details are
  // dropped.
  void Apply() const {
    ApplyStats(growth, StatusCategory::Grow);
    Ptr<HRDerbyPlayer> entrant = derbyMgr().players.GetPlayer(number);
    if (!entrant || !entrant->myPlayer) return;
    MyPlayerBase& player = *entrant->myPlayer;
    // A number that is no valid position leaves the player at the main position of his card.
    PlayerPosition main =
        mainPosition < kPositionCount ? PlayerPosition(mainPosition) : player.playerBase->mainPosition();
    player.costumeDataValue.myPlayerCostumeData = costume;
    player.Fill({.name = name,
                 .teamNo = teamNo,
                 .backNO = backNo,
                 .isPitcher = IsPitcherPosition(main),
                 .hand = hand,
                 .handType = handType,
                 .formSubSection = formSubSection,
                 .specialMotionID = specialMotionID,
                 .mainPosition = main,
                 .tendencyType = tendency});
  }

  std::vector<StatOnWire> growth;
  int number = 0, formSubSection = 0, specialMotionID = 0;
  uint8_t backNo = 0, tendency = 0, handType = 0, teamNo = 0, mainPosition = 0, hand = 0;
  std::string name;
  std::array<int, 10> costume{};
};

// Settles a finished pairing again from its counts and passes the result on to the next round. The
// pairing is looked up by its two batters, so the earlier rounds have to be replayed first.
void Replay(const HRDerbyRoundResult& past) {
  constexpr float kUnknownDistance = 100;
  Ptr<HRDerbyRound> round = derbyMgr().rounds.FindRound(past.roundNumber, past.awayNoPlayer, past.homeNoPlayer);
  if (!round) return LogMistake();
  // The results carry no distances, so both sides get the same fixed one.
  round->awayPlayer->SetHomerun(past.awayHRCount, kUnknownDistance);
  round->homePlayer->SetHomerun(past.homeHRCount, kUnknownDistance);
  round->OnResult();
  derbyMgr().rounds.SetPlayer(*round);
}

// If there is no derby to play or the batters can't be picked, the derby's index moves on by one,
// say from 2 to 3, and the local derby is dropped.
Result PickOrSkip() {
  if (season().isPlayHRDerby() && season().ApplyHomerunRankers()) return kDerbyIsPicked;
  season().SetHRDerby(season().seasonInfo.hrDerbyIndex + 1);
  season().ClearHomerunDerby();
  return kDerbyIsSkipped;
}

/// Returns the match of the user's batter if the answer names the same two batters, else null.
Ptr<HRDerbyRound> ReadPairing(PacketRead& in) {
  uint8_t unused, home, away;
  // The first byte is read only to reach the two numbers. The packet has home before away, while
  // `IsBetween` takes away first.
  in.Into(unused, home, away);
  Ptr<HRDerbyRound> round = derbyMgr().GetUserPlayRound();
  return round && round->IsBetween(away, home) ? round : nullptr;
}

void BeginAtBat(HRDerbyPlayerEx& side, int simulCount, int seconds, int concentration) {
  // The reset comes first so that the new turn's values are set on a cleared batter. The simulated
  // distance is 0, because the answers carry none.
  side.Reset();
  side.SetSimul(simulCount, 0);
  side.SetPlaying(seconds, concentration);
}

}  // namespace

Result OnSend_R_SEASON_HRDERBY_INFO() { return Request(R_SEASON_HRDERBY_INFO); }

Result OnRecv_A_SEASON_HRDERBY_INFO(PacketRead& in) {
  Result result = Answer(R_SEASON_HRDERBY_INFO, in);
  // This has to come before the check for success, which would return the code as a plain failure.
  // Only the server's part is compared.
  if (result.server() == kDerbyIsPicked.server()) return PickOrSkip();
  if (!result.isOK()) return result;
  auto status = in.ReadEnum<HRDerbyStatus>();
  int round = in.ReadByte(), homeruns = in.ReadInt32();
  bool isRematch = in.ReadBoolean();
  auto entrants = in.ReadList([&] {
    EntrantOnWire it = EntrantOnWire::ReadHead(in);
    it.ReadGear(in);
    it.ReadMarks(in);
    return it;
  });
  // Stats and results refer to batters by entry number, so they are kept in lists until the
  // batters have been entered.
  auto training = ReadStats(in);
  auto results = in.ReadList([&] {
    // The initializers run in the order written, so they must stay in the order of the packet,
    // with home before away.
    return HRDerbyRoundResult{.roundNumber = in.ReadByte(),
                              .homeNoPlayer = in.ReadByte(),
                              .awayNoPlayer = in.ReadByte(),
                              .homeHRCount = in.ReadInt32(),
                              .awayHRCount = in.ReadInt32()};
  });
  CreatedPlayerOnWire created(in);

  // The client may still hold batters that it picked for a derby whose start the server never answered. They would join
  // those that the server has sent.
  season().ClearHomerunDerby();
  if (!season().ApplyHomerunDerby()) return Fail({0, 2001});
  derbyMgr().info.Reset(status, round, isRematch, homeruns);
  for (const EntrantOnWire& entrant : entrants) entrant.Enter();
  // Values for unknown batters don't make this answer fail, unlike in the start answer.
  ApplyStats(training, StatusCategory::Training);
  created.Apply();
  // The winners of one round make up the next, so rounds that arrive as 2, 1, 1 are replayed as 1,
  // 1, 2.
  std::ranges::stable_sort(results, {}, &HRDerbyRoundResult::roundNumber);
  for (const HRDerbyRoundResult& past : results) Replay(past);
  season().OnStatus(derbyMgr().info.isEnding() ? SeasonStatus::HRDerbyFinish : SeasonStatus::HRDerbyStart);
  return derbyMgr().info.isEnding() ? kDerbyIsOver : kDerbyIsOpen;
}

Result OnSend_R_SEASON_HRDERBY_START() {
  Ptr<Season::HomerunRankers> picks = season().events.homerunRankers;
  if (!picks || !picks->isValid()) return Fail(Result::Missing);
  std::optional<int> mine = picks->GetMyRanker(season().userTeamID());
  if (!mine) return {0, 1002};
  auto others = [&](PacketWriter& out) {
    // The user's batter is sent apart from the list, so it has one entry less than `maxCount`. The
    // others keep their own numbers: if he is at index 2, he is number 3 and the list runs 1, 2, 4
    // and so on.
    out.WriteCount<uint8_t>(picks->maxCount - 1);
    for (int index = 0; index < picks->maxCount; ++index) {
      const BatterRecord& it = *picks->rankers[index];
      if (index != *mine) out.Write(uint8_t(index + 1), it.teamID, it.subID, it.enchant, it.rank);
    }
  };
  const BatterRecord& user = *picks->rankers[*mine];
  return Request(R_SEASON_HRDERBY_START, user.uID, uint8_t(*mine + 1), user.isMyPlayer, others);
}

Result OnRecv_A_SEASON_HRDERBY_START(PacketRead& in) {
  constexpr Result kOtherEntrants{0, 1002};
  if (Result result = Answer(R_SEASON_HRDERBY_START, in); !result.isOK()) return result;
  auto entrants = in.ReadList([&] {
    EntrantOnWire it = EntrantOnWire::ReadHead(in);
    it.ReadMarks(in);
    it.ReadGear(in);
    return it;
  });
  auto training = ReadStats(in);
  CreatedPlayerOnWire created(in);

  if (!season().ApplyHomerunDerby()) return Fail(Result::Missing);
  for (const EntrantOnWire& it : entrants) {
    Ptr<HRDerbyPlayer> entrant = derbyMgr().players.GetPlayer(it.number);
    // The server must have the same batter under each number. Created players are compared by
    // unique ID, others by player ID. Batters before a mismatch have already been changed, but the
    // handler clears the derby after a failure.
    if (!entrant || entrant->matchId() != MatchId{it.isMyPlayer ? it.uniqueID : it.playerID, it.isMyPlayer})
      return kOtherEntrants;
    it.Complete(*entrant);
  }
  if (!ApplyStats(training, StatusCategory::Training)) return kOtherEntrants;
  created.Apply();
  season().OnStatus(SeasonStatus::HRDerbyStart);
  return Result::OK;
}

Result OnSend_R_SEASON_HRDERBY_MATCHSTART() {
  Ptr<HRDerbyRound> round = derbyMgr().GetUserPlayRound();
  if (!round || !round->isValid()) return Fail(Result::Missing);
  const HRDerbyPlayerEx &home = *round->homePlayer, &away = *round->awayPlayer;
  // The answer brings both simulated counts back, and the turns begin with those.
  return Request(R_SEASON_HRDERBY_MATCHSTART, uint8_t(home.number()), uint8_t(away.number()), home.simulCount,
                 away.simulCount);
}

Result OnRecv_A_SEASON_HRDERBY_MATCHSTART(PacketRead& in) {
  if (Result result = Answer(R_SEASON_HRDERBY_MATCHSTART, in); !result.isOK()) return result;
  Ptr<HRDerbyRound> round = ReadPairing(in);
  auto [homeSimul, awaySimul, seconds, concentration] = ReadArray<int, 4>(in);
  // Checked only after the numbers have been read, so a wrong pairing changes neither batter.
  if (!round) return Fail(Result::Missing);
  BeginAtBat(*round->homePlayer, homeSimul, seconds, concentration);
  BeginAtBat(*round->awayPlayer, awaySimul, seconds, concentration);
  round->OnPlaying();
  derbyMgr().info.status = HRDerbyStatus::Playing;
  return Result::OK;
}

Result OnSend_R_SEASON_HRDERBY_LOAD() { return Request(R_SEASON_HRDERBY_LOAD); }

Result OnRecv_A_SEASON_HRDERBY_LOAD(PacketRead& in) {
  if (Result result = Answer(R_SEASON_HRDERBY_LOAD, in); !result.isOK()) return result;
  Ptr<HRDerbyRound> round = ReadPairing(in);
  auto [homeCount, awayCount, homeSimul, awaySimul, longest, unused, seconds, concentration] = ReadArray<int, 8>(in);
  if (!round) return Fail(Result::Missing);
  BeginAtBat(*round->homePlayer, homeSimul, seconds, concentration);
  BeginAtBat(*round->awayPlayer, awaySimul, seconds, concentration);
  // The counts have to follow `BeginAtBat`, which resets the batter. The packet has one longest
  // distance for both sides: 132500 becomes 132.5 metres.
  round->homePlayer->SetHomerun(homeCount, longest / kDistanceScale);
  round->awayPlayer->SetHomerun(awayCount, longest / kDistanceScale);
  round->OnPlaying();
  return Result::OK;
}

Result OnSend_N_SEASON_HRDERBY_THROW(int remainSecond, int concentrate) {
  return Notify(N_SEASON_HRDERBY_THROW, remainSecond, concentrate);
}

Result OnSend_N_SEASON_HRDERBY_HITRESULT(bool isHome, int remainSecond, int concentrate, float distance,
                                         int homerunCount) {
  // Fractions of a thousandth are cut off, so 128.4567 is sent as 128456. The count is sent as one
  // byte and has to stay below 256.
  return Notify(N_SEASON_HRDERBY_HITRESULT, isHome, remainSecond, concentrate, TruncToInt(distance * kDistanceScale),
                uint8_t(homerunCount));
}

Result OnSend_R_SEASON_HRDERBY_MATCHEND() {
  Ptr<HRDerbyRound> own = derbyMgr().GetUserPlayRound();
  // A draw has no winner to report, so no pairings are sent.
  if (own && own->isResult && own->isDraw()) return Request(R_SEASON_HRDERBY_MATCHEND, 0);
  auto write = [](PacketWriter& out, const Ptr<HRDerbyRound>& round) {
    const HRDerbyPlayerEx &home = *round->homePlayer, &away = *round->awayPlayer;
    out.Write(uint8_t(home.number()), uint8_t(away.number()), home.totalCount, away.totalCount);
  };
  return Request(R_SEASON_HRDERBY_MATCHEND, Counted<uint8_t>(derbyMgr().GetPlayRounds(true), write));
}

Result OnRecv_A_SEASON_HRDERBY_MATCHEND(PacketRead& in) {
  if (Result result = Answer(R_SEASON_HRDERBY_MATCHEND, in); !result.isOK()) return result;
  int round = in.ReadByte();
  auto status = in.ReadEnum<HRDerbyStatus>();
  bool isRematch = in.ReadBoolean();
  // Only one read may stand among the arguments, because C++ doesn't fix the order in which they
  // are evaluated. The other fields are therefore read beforehand.
  derbyMgr().info.Reset(status, round, isRematch, in.ReadInt32());
  return Result::OK;
}

Result OnSend_R_SEASON_HRDERBY_END() { return Request(R_SEASON_HRDERBY_END); }

Result OnRecv_A_SEASON_HRDERBY_END(PacketRead& in, std::vector<ItemUnit>& items) {
  if (Result result = Answer(R_SEASON_HRDERBY_END, in); !result.isOK()) return result;
  // Read only to get to the gold behind it.
  in.ReadInt32();
  int64_t gold = in.ReadInt64();
  int held = in.ReadByte();
  items = ReadItemUnits(in);
  // The balance belongs to the user and not to the season, so it is applied before the check
  // below.
  ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  // If the season was left before the answer came, the next entry loads it again.
  if (!season().isValid()) return Result::OK;
  season().SetHRDerby(held);
  season().OnStatus(SeasonStatus::HRDerbyResult);
  return Result::OK;
}

}  // namespace Net::GProtocol
