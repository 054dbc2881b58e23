/*
 * Builds the text of each log record through one function per kind of event. A `RECORD` line
 * becomes an inline function whose parameters are the listed entries; its body adds them to a
 * local `Record` in the same order and returns what `Close` makes of them. An entry is thus part
 * of both the C++ signature and the record: renaming it renames its key, and moving it changes the
 * order of the arguments for callers. The functions share no changing state. The helper macros are
 * undefined at the end, so that they don't reach files that include this one.
 */
#pragma once

#include "engine/base/Date.h"
#include "engine/scene/FieldList.h"

/// The records of an external log of the game: one line of JSON for each kind of event, every value a text. Nothing
/// sends them yet. No record may hold a receipt, a token or the id of an account.
namespace Dude2016LogAPI {

/// The field that tells whose record it is. Always empty, since it would name the account.
constexpr std::string_view _pcSeq;

inline void pellucidSendGameLog(std::string_view /*logParam*/) {}

/// The user's gold, diamonds and mileage: before an event, gained by it, spent on it, and afterwards.
struct Balances {
  // `Record::Add` repeats these names as literal keys, odd capitals included. A new amount
  // therefore needs a line there as well, or it never reaches the record.
  int64_t MyGold_Bef = 0, MyDIamond_Bef = 0, MyMPoint_Bef = 0;
  int64_t GetGold = 0, GetDiamond = 0, GetMPoint = 0;
  int64_t UseGold = 0, UseDiamond = 0, UseMPoint = 0;
  // Nothing here works out the balance afterwards, so the caller fills in all the groups. If 100
  // of 500 gold are spent, `MyGold_Bef` is 500, `UseGold` 100 and `MyGold` 400. Amounts left alone
  // are written as 0, not left out.
  int64_t MyGold = 0, MyDIamond = 0, MyMPoint = 0;
};

/// Puts a record together, value by value.
class Record {
 public:
  /// Escapes the value, because it may be a text that a user has typed.
  void Add(std::string_view key, std::string_view value);
  // Also takes the `Int` parameters, which are widened. The number goes out as a text, so 12 is
  // written in quotes.
  void Add(std::string_view key, int64_t value);
  // The form of the date in the record is whatever `DateTime::ToString` gives, so a change there
  // changes the log too.
  void Add(std::string_view key, DateTime value);
  /// Each amount has a key of its own.
  void Add(std::string_view key, const Balances& money);
  // The two ids together name the kind of record, such as 3 and 2 for `GameEnd`. The values aren't
  // cleared, so a `Record` serves for one event only.
  std::string Close(int logID, int detailID) const;

 private:
  // The pairs so far, separated by commas but without the braces around them, which `Close` adds.
  // `Add` puts a comma first unless this is empty.
  std::string values_;
};

using Str = std::string_view;
using Int = int;
using Long = int64_t;
using Date = DateTime;

// Defines the function that builds one kind of record. Each `(type) name` is a parameter of that function, and a key of
// the record.
#define RECORD(Name, logID, detailID, ...)                   \
  inline std::string Name(FIELDS_SCAN(TYPED(__VA_ARGS__))) { \
    Record record;                                           \
    FIELDS_SCAN(ADDED(__VA_ARGS__))                          \
    return record.Close(logID, detailID);                    \
  }
// Turns the list into parameters, one entry at a time: `(Date)Now, (Int)cdnenter` becomes `Date
// Now, Int cdnenter`. `__VA_OPT__` drops the comma and the next step after the last entry, since a
// trailing comma wouldn't compile. Each further entry needs another scan by `FIELDS_SCAN`, which
// limits the length of a list; `TEAM` counts as three entries and `BALANCES` as one.
#define TYPED(key, ...) WITH_TYPE key __VA_OPT__(, TYPED_AGAIN FIELDS_CALL(__VA_ARGS__))
#define TYPED_AGAIN() TYPED
// Turns the same list into the statements of the body: `(Date)Now` becomes `record.Add("Now",
// Now);`. The type of the parameter then picks the overload. No entry may be called `record`, as
// it would clash with the local object.
#define ADDED(key, ...)                         \
  record.Add(QUOTED(NO_TYPE key), NO_TYPE key); \
  __VA_OPT__(ADDED_AGAIN FIELDS_CALL(__VA_ARGS__))
// Does for `ADDED` what `TYPED_AGAIN` does for `TYPED`.
#define ADDED_AGAIN() ADDED
// Placed before `(Str)cTeamUID`, it takes the parentheses as its argument and leaves `Str
// cTeamUID`.
#define WITH_TYPE(type) type
// Swallows the parentheses and the type in the same way, so that only the name is left.
#define NO_TYPE(type)
// The detour expands the argument before `#` turns it into text. Applied directly, `#` would give
// the key "NO_TYPE (Date)Now" instead of "Now".
#define QUOTED(name) QUOTED_TEXT(name)
#define QUOTED_TEXT(name) #name

// One parameter, `const Balances& money`, that fills twelve keys: the overload of `Add` for it
// ignores the key "money" and writes each amount under its own.
#define BALANCES (const Balances&)money
// Expands to three entries before `TYPED` and `ADDED` see the list, so callers pass three separate
// texts in this order. A record that uses it can't list one of the three again, since two
// parameters would have the same name. Records that need another order, such as `Join`, spell them
// out.
#define TEAM (Str) cTeamUID, (Str)cOverall, (Str)TeamValue

// Account.
RECORD(Join, 1, 1, (Str)cTeamUID, (Date)Now, BALANCES, (Str)cOverall, (Str)TeamValue, (Str)Market)
RECORD(Login, 1, 2, (Long)MyGold, (Long)MyDIamond, (Long)MyMPoint, (Date)Now, TEAM, (Str)Market)

// Cash.
RECORD(CashCharge, 2, 1, (Str)cProductCode, (Int)ProductUID, (Int)cPayment, (Str)cPaymentType, BALANCES, (Str)cOderId,
       (Date)Now, TEAM)
RECORD(CashExchange, 2, 2, (Str)cChangeStatus, (Str)cChangeType, (Long)cEditGold, (Long)cEditDiamond, (Long)cEditMPoint,
       (Long)cLastGold, (Long)cLastDIamond, (Long)cLastMPoint, (Date)Now)

// Play.
RECORD(GameStart, 3, 1, (Str)cGameMode, (Str)cGameSubMode, (Str)cItemUID, (Int)cBuffSkillCode, BALANCES,
       (Str)cPlayInning, (Str)cPlayType, (Int)MatchNo, (Str)cTeamUID, (Str)cOverall, (Str)Roster, (Date)Now,
       (Str)matchcount, (Int)matchlevel, (Int)playseason, (Str)TeamValue, (Int)RankingPoint, (Str)ActionType,
       (Str)Promotion, (Str)SynergyUID, (Int)MyActionPoint, (Str)PlayStyle)
RECORD(GameEnd, 3, 2, (Int)cPlayTime, (Str)cTeamUID, (Int)MatchNo, (Str)cGameMode, (Str)cGameSubMode, (Str)cItemUID,
       (Str)cPlayInning, (Str)cPlayType, (Str)cMatchResult, (Int)WinStreak, (Int)TodayMatch, (Str)cOverall, BALANCES,
       (Str)Roster, (Date)Now, (Str)ChallengeStage, (Str)ChallengeResult, (Str)matchcount, (Int)matchlevel,
       (Int)gamecount, (Int)Playteam, (Int)playseason, (Str)TeamValue, (Int)RankingPointGet, (Int)RankingPoint,
       (Str)Promotion, (Int)GetActionPoint, (Str)ActionType, (Str)PlayStyle)
RECORD(GameState, 3, 3, (Str)cGameMode, (Str)cGameSubMode, (Str)cStateType, BALANCES, (Str)cPlayInning, (Str)cPlayType,
       (Int)MatchNo, (Str)cTeamUID, (Str)Roster, (Date)Now, (Str)matchcount, (Int)matchlevel, (Int)playseason,
       (Str)cOverall, (Str)TeamValue, (Str)cItemUID)
RECORD(SeasonStart, 3, 4, (Str)cTeamUID, (Str)cOverall, BALANCES, (Date)Now, (Str)matchcount, (Int)matchlevel,
       (Int)playseason, (Str)TeamValue)
RECORD(SeasonEnd, 3, 5, (Str)cTeamUID, (Str)cSeasonResult, (Str)cOverall, (Str)SeasonRank, (Str)OrvelWin,
       (Str)SeasonMVP, (Str)OrvelMVP, (Str)GoldenGlove, (Str)BatterAward, (Str)PitcherAward, BALANCES, (Date)Now,
       (Str)matchcount, (Int)matchlevel, (Int)playseason, (Str)TeamValue, (Int)UseActionPoint)
RECORD(VersusStart, 3, 6, (Str)cTeamUID, (Str)cOverall, (Str)WeekGoalUID, BALANCES, (Date)Now, (Str)TeamValue,
       (Str)VersusType)
RECORD(VersusEnd, 3, 7, (Str)cTeamUID, (Str)cOverall, (Int)VersusRank, (Int)VersusTeamRank, (Int)MaxSuccessive,
       (Int)TeamAVG, (Int)TeamHomerun, (Int)TeamERA, (Int)TeamSO, (Str)WeekGoalUID, (Str)WeekGoalResult, BALANCES,
       (Date)Now, (Str)TeamValue, (Str)VersusType)
RECORD(HomerunStart, 3, 8, (Str)cPlayerUID, (Str)PlayerOverall, (Str)PlayerEnchant, (Date)Now, BALANCES, TEAM)
RECORD(HomerunEnd, 3, 9, (Str)cPlayerUID, (Str)PlayerOverall, (Str)PlayerEnchant, (Str)Result, (Str)cItemUID, (Date)Now,
       BALANCES, TEAM)
RECORD(HomerunModeStart, 3, 10, (Str)cPlayerUID, (Str)PlayerOverall, (Str)PlayerEnchant, (Str)BuffCode, (Date)Now,
       BALANCES, TEAM)
RECORD(HomerunModeEnd, 3, 11, (Str)cPlayerUID, (Str)PlayerOverall, (Str)PlayerEnchant, (Int)ResultPoint,
       (Int)ResultHomerun, (Int)ResultCombo, (Int)ResultRange, (Str)cItemUID, (Date)Now, BALANCES, TEAM)
RECORD(HomerunSeasonEnd, 3, 12, (Str)cItemUID, (Date)Now, BALANCES, TEAM)
RECORD(TuneVersusStart, 3, 13, (Str)cTeamUID, (Str)cOverall, (Str)UserUID, (Str)MatchUserUID, (Str)MatchOverall,
       (Str)Tune, (Str)TopBottom, (Str)UserScore, (Str)MatchUserScore, BALANCES, (Date)Now, (Str)TeamValue)
RECORD(TuneVersusEnd, 3, 14, (Str)cTeamUID, (Str)cOverall, (Str)UserUID, (Str)MatchUserUID, (Str)MatchOverall,
       (Str)Tune, (Str)TopBottom, (Str)UserScore, (Str)MatchUserScore, BALANCES, (Date)Now, (Str)TeamValue)

// Items.
RECORD(ItemBuy, 4, 1, (Str)cItemTyp, (Str)cItemUID, BALANCES, (Int)cRemainCount, (Date)Now, TEAM, (Str)FreeItem)
RECORD(ItemUse, 4, 2, (Str)cItemType, (Str)cItemUID, (Int)cUseCount, (Int)cRemainCount, (Date)Now, BALANCES, TEAM)
RECORD(ItemDelete, 4, 3, (Str)cItemType, (Str)cItemUID, (Date)Now, BALANCES, TEAM, (Int)cDelCount)
RECORD(ItemGet, 4, 4, (Str)cItemUID, (Date)Now, BALANCES, TEAM)
RECORD(ItemChange, 4, 5, (Str)MaterialsA, (Str)MaterialsB, (Str)MaterialsC, (Str)MaterialsD, (Int)MaterialsConutA,
       (Int)MaterialsConutB, (Int)MaterialsConutC, (Int)MaterialsConutD, (Str)cItemUID, (Date)Now, BALANCES, TEAM,
       (Int)ExchangeCountMax, (Int)ExchangeCount)

// Cards.
RECORD(CardUpgragde, 5, 1, (Str)cPlayerUID, (Str)cDestEnchant, (Str)cSrcEnchant, (Str)cEnchantResult, (Str)EndEnchant,
       (Str)Useprot, BALANCES, (Date)Now, TEAM, (Str)EnchantPonit, (Str)MyEnchantPonit)

// Missions.
RECORD(Mission, 7, 1, (Int)cMissionUID, (Str)cMissionLevel, (Date)Now, BALANCES, TEAM)
RECORD(MissionReward, 7, 2, (Int)cMissionUID, (Str)cMissionLevel, (Str)cItemUID, (Date)Now, BALANCES, TEAM)

// Events.
RECORD(Event, 8, 1, (Str)cOverall, (Str)cLoginMonth, (Str)cLoginCount, (Str)cItemUID, (Int)cItemCount, (Date)Now,
       BALANCES, (Str)cTeamUID, (Str)TeamValue)
RECORD(LoginEvent, 8, 2, (Str)cOverall, (Str)cItemUID, (Int)cItemCount, (Date)Now, BALANCES, (Str)cTeamUID,
       (Str)TeamValue)
RECORD(GMEvent, 8, 3, (Str)cOverall, (Str)cItemUID, (Int)cItemCount, (Date)Now, BALANCES, (Str)cTeamUID, (Str)TeamValue)
RECORD(MonthlyEvent, 8, 4, (Str)cOverall, (Str)cItemUID, (Int)cItemCount, (Date)Now, BALANCES, (Str)cTeamUID,
       (Str)TeamValue)
RECORD(MailEvent, 8, 5, (Str)MailType, (Str)cItemUID, (Date)Now, BALANCES, TEAM)

// Scouting, trade and card packs.
RECORD(ScoutsSent, 100, 1, (Str)cScoutType, BALANCES, (Date)Now, TEAM)
RECORD(ScoutRecruiting, 100, 2, (Str)cScoutType, (Str)cScoutResult, (Str)cPlayerUID, (Str)cEnchant, BALANCES, (Date)Now,
       TEAM)
RECORD(TradeApplications, 100, 3, (Str)cTradeUID, (Str)cTradeEnchant, (Str)Reoffer, (Str)BuffVol, (Str)BuffOverall,
       BALANCES, (Date)Now, TEAM, (Str)BuffArea)
RECORD(TradeSignings, 100, 4, (Str)cPlayerUID, (Str)PlayerOverall, BALANCES, (Date)Now, TEAM)
RECORD(PackOpen, 100, 5, (Str)cItemUID, (Str)cItemUIDCount, (Str)cPlayerUID, (Str)cEnchant, BALANCES, (Date)Now, TEAM)

// The download.
RECORD(cdnstart, 101, 1, (Date)Now, (Int)cdnenter)
RECORD(cdnexit, 101, 2, (Date)Now, (Int)cdnenter)

// Tutorials.
RECORD(tutorialstart1, 102, 1, (Date)Now, (Int)tutorial1, TEAM)
RECORD(tutorialstart2, 102, 2, (Date)Now, (Int)tutorial2, TEAM)
RECORD(tutorialstart3, 102, 3, (Date)Now, (Int)tutorial3, TEAM)
RECORD(tutorialstart4, 102, 4, (Date)Now, (Int)tutorial4, TEAM)
RECORD(tutorialstart5, 102, 5, (Date)Now, (Int)tutorial5, TEAM)
RECORD(tutorialstart6, 102, 6, (Date)Now, (Int)tutorial6, TEAM)
RECORD(tutorialstart7, 102, 7, (Date)Now, (Int)tutorial7, TEAM)
RECORD(tutorialstart8, 102, 8, (Date)Now, (Int)tutorial8, TEAM)
RECORD(tutorialstart9, 102, 9, (Date)Now, (Int)tutorial9, TEAM)
RECORD(tutorial1, 102, 10, (Date)Now, (Str)Step, (Str)cTeamUID)
RECORD(tutorial2, 102, 11, (Date)Now, (Str)Step, (Str)cTeamUID)
RECORD(tutorial3, 102, 12, (Date)Now, (Str)Step, (Str)cTeamUID)
RECORD(tutorial4, 102, 13, (Date)Now, (Str)Step, (Str)cTeamUID)

// Friends.
RECORD(Friend, 103, 1, (Str)FriendPCSeq, (Str)ActionType, (Date)Now, BALANCES, TEAM)

// Cards, decks, rosters and training.
RECORD(Release, 104, 1, (Str)cPlayerUID, (Str)PlayerOverall, (Str)PlayerEnchant, (Date)Now, BALANCES, TEAM)
RECORD(Recharter, 104, 2, (Str)cPlayerUID, (Str)PlayerOverall, (Str)PlayerEnchant, (Str)PlayerLevel, (Date)Now,
       (Str)RemainRecharter, BALANCES, TEAM)
RECORD(TeamDeck, 104, 3, (Int)cTeamdeckUID, (Int)cTeamdeckOld, (Date)Now, TEAM, (Int)ClubdeckUID, (Int)ClubdeckOld,
       (Int)PlayerdeckUID, (Int)PlayerdeckOld, (Int)EnchantdeckUID, (Int)EnchantdeckOld, (Str)RosterNo)
RECORD(Roster, 104, 4, (Str)RosterNo, (Date)Now, BALANCES, TEAM)
RECORD(Skill, 104, 5, (Date)Now, BALANCES, TEAM, (Int)OldSkillUID, (Int)NewSkillUID, (Str)cPlayerUID)
RECORD(PlayerBox, 104, 6, (Str)Extension, (Str)ExtensionValue, (Date)Now, BALANCES, TEAM)
RECORD(TraningStart, 104, 7, (Str)SlotNo, (Str)cPlayerUID, (Str)EnchantStep, (Str)TrainingStep, (Str)HourCurtailment,
       (Date)Now, BALANCES, TEAM)
RECORD(TraningEnd, 104, 8, (Str)SlotNo, (Str)cPlayerUID, (Str)EnchantStep, (Str)TrainingStep, (Date)Now, BALANCES, TEAM)
RECORD(TraningAdd, 104, 9, (Str)SlotNo, (Date)Now, BALANCES, TEAM)

// Market.
RECORD(PlayerBuy, 105, 1, (Str)cPlayerUID, (Str)PlayerOverall, (Str)PlayerEnchant, (Date)Now, BALANCES, TEAM,
       (Long)cTranNo)
RECORD(PlayerSell, 105, 2, (Str)cPlayerUID, (Str)PlayerOverall, (Str)PlayerEnchant, (Str)PlayerState, (Date)Now,
       BALANCES, (Long)FeesGold, (Str)FeesRate, (Str)FeesDiscount, TEAM, (Long)cTranNo)
RECORD(Bookmark, 105, 3, (Str)cPlayerUID, (Date)Now, BALANCES, TEAM)

// Player pieces.
RECORD(PlayerPieceGet, 106, 1, (Str)cPlayerUID, (Str)PieceGet, (Date)Now, BALANCES, TEAM)
RECORD(PlayerPieceUse, 106, 2, (Str)cPlayerUID, (Long)PieceUse, (Str)PlayerOverall, (Str)PlayerEnchant, (Date)Now,
       BALANCES, TEAM)

// Hall of fame.
RECORD(HallofFame, 107, 1, (Str)HallofFameID, (Int)HallofFameRank, (Date)Now, BALANCES, TEAM)

// Collection.
RECORD(Collection, 108, 1, (Str)CollectionID, (Date)Now, BALANCES, TEAM)

// Roulette.
RECORD(Roulette, 109, 1, (Str)RouletteID, (Int)UseItemID, (Date)Now, BALANCES, TEAM)

// Attendance.
RECORD(Attendance, 110, 1, (Str)cUserType, (Str)cLoginCount, (Date)Now, BALANCES, TEAM)

// New users' missions.
RECORD(NewMission, 111, 1, (Int)cMissionUID, (Str)cUserType, (Str)cMissionLevel, (Date)Now, BALANCES, TEAM)

// Uniforms and mixing.
RECORD(Uniform, 112, 1, (Int)UniformUID, (Str)UniformState, (Str)UniformSlot, (Date)Now, BALANCES, TEAM)
RECORD(Mix, 112, 2, (Str)MaterialsA, (Str)MaterialsB, (Str)MaterialsC, (Str)cItemUID, (Date)Now, BALANCES, TEAM)

// Change of team.
RECORD(TeamChange, 113, 1, (Str)cTeamChange, (Date)Now, BALANCES, TEAM)

#undef RECORD
#undef TYPED
#undef TYPED_AGAIN
#undef ADDED
#undef ADDED_AGAIN
#undef WITH_TYPE
#undef NO_TYPE
#undef QUOTED
#undef QUOTED_TEXT
#undef BALANCES
#undef TEAM

}  // namespace Dude2016LogAPI
