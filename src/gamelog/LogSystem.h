/*
 * Declares one function for each kind of game event, together with the helpers that supply common
 * values for a record. A caller gathers the details of an event, turns game values into log codes
 * with `Convert` where a plain number is wanted, joins several ids into one text, and makes the
 * call. Nearly all the event functions are empty inline bodies, so control comes straight back to
 * the caller. The tutorial match step is the exception, as it is defined in the source file and
 * can send an analytics event. The functions keep no state between calls.
 */
#pragma once

#include "engine/base/Date.h"

// Forward declarations are enough here because both classes are used only by reference. A body in
// this header that reads a member would need the full class.
class SeasonManager;
class UserBase;
// The fixed underlying type lets this enum be passed by value without its definition. The
// definition must name the same type, `int`, or the two declarations conflict.
enum class E_GAME_MONEY : int;
namespace Match {
// The enumerators are not visible through these declarations, so code that names one must include
// the enum's own header.
enum class PlayPart : int;
enum class PlayType : int;
}  // namespace Match

/// Tells the game-event log what the user does. Code that has just applied a server's answer calls these functions.
/// Nothing listens to the log yet, so they cost nothing. Several ids are passed as one text, which a `LogStringUtility`
/// makes.
namespace Log::LogSystem {

// The values by which the log's records describe the user.
UserBase& userBase();
// The user's key as decimal text, whereas `teamNO` stays a number.
std::string userCode();
int teamNO();
// This and `teamPrice` describe the roster `Roster::defRosterNo`, whichever roster an event itself
// names.
std::string teamOverall();
std::string teamPrice();
std::string marketNO();
// Reads the clock at each call, so take it once if two fields must hold the same time.
DateTime nowTime();

// The user's money: at the last `UserBase::InitPrevExchange`, gained and spent since then, and now.
int64_t GetMoney(E_GAME_MONEY money);
// Never negative: a change of -50 gives 50, and a gain of 50 gives 0.
int64_t UseMoney(E_GAME_MONEY money);
int64_t preGold();
int64_t preDiamond();
int64_t preMileage();
// For one kind of money, at most one of the get and use values is above zero while the change
// stays the same, since both come from that change.
int64_t getGold();
int64_t getDiamond();
int64_t getMileage();
int64_t useGold();
int64_t useDiamond();
int64_t useMileage();
int64_t curGold();
int64_t curDiamond();
int64_t curMileage();

// These convert the game's values to the log's own codes.
int Convert(Match::PlayType playType);
// Use this overload wherever a match can be quick, because the one without the flag cannot tell,
// and gives the play type plus one.
int Convert(Match::PlayType playType, bool isQuick);
// A plain `int` is taken as a roster number. A play type that was already cast to `int` would land
// here and be lowered by one instead of raised.
int Convert(int roster);

/// The step that is reported when the tutorial match is finished: one more than the number of its last real step.
constexpr int kPlayTutorialDone = 9;

#pragma GCC diagnostic push
#pragma GCC diagnostic ignored "-Wunused-parameter"

// Account, purchases and content delivery.
inline void OnSend_CreateTeam_Log() {}
// The bodies are inline so that several source files can include this header without defining a
// function twice. The parameters keep their names to show what a record holds, which is why the
// unused-parameter warning is off for this block.
inline void OnSend_Login_Log() {}
// A `std::string_view` does not own its text. It may point into a temporary string of the caller,
// so a body that keeps the text after returning must copy it.
inline void OnSend_ChargeCash_Log(std::string_view productCode, int productID, int payment, int paymentType,
                                  std::string_view orderNo) {}
inline void OnSend_ChargeGold_Log(std::string_view cProductCode, int ProductUID) {}
inline void OnSend_CDNStart_Log() {}
inline void OnSend_CDNEnd_Log() {}

// Season mode.
inline void OnSend_SeasonStart_Log(int matchlevel, int playseason) {}
// Takes the whole manager, by const reference, where the other overload takes values that the
// caller has already worked out.
inline void OnSend_SeasonEnd_Log(const SeasonManager& seasonMgr) {}
// Eight texts stand in a row, so the compiler cannot notice two of them swapped. Check the order
// at each call.
inline void OnSend_SeasonEnd_Log(std::string_view cSeasonResult, std::string_view SeasonRank, std::string_view OrvelWin,
                                 std::string_view SeasonMVP, std::string_view OrvelMVP, std::string_view GoldenGlove,
                                 std::string_view BatterAward, std::string_view PitcherAward, int matchlevel,
                                 int playseason, int UseActionPoint) {}
// The play type and the quick flag come separately here, and are the two arguments of the
// two-argument `Convert`.
inline void OnSend_SeasonMatchStart_Log(std::string_view itemID, Match::PlayType playType, bool isQuick, int roster,
                                        int matchLevel, int seasonYear, std::string_view synergyUID, int actionPoint,
                                        Match::PlayPart playStyle) {}
// Here the play type is a plain number. A scoped enum does not turn into `int` by itself, so the
// caller has to convert it first.
inline void OnSend_SeasonMatchPause_Log(int playType, int roster, int matchlevel, int playseason) {}
// Unlike the pause event, this takes the enum and the quick flag, not a converted number.
inline void OnSend_SeasonMatchReStart_Log(std::string_view itemUID, Match::PlayType playType, bool isQuick, int roster,
                                          int matchlevel, int playseason) {}
// The match result is eight bits wide. A larger number wraps without an error, so 256 would arrive
// as 0.
inline void OnSend_SeasonMatchEnd_Log(std::string_view itemUID, int cPlayTime, Match::PlayType playType, bool isQuick,
                                      uint8_t cMatchResult, int winStreak, int roster, int matchlevel, int gamecount,
                                      int Playteam, int playseason, int getActionPoint, Match::PlayPart playStyle) {}
inline void OnSend_SeasonHRDerbyStart_Log(int cPlayerUID, int PlayerOverall, int PlayerEchant) {}
// Begins with the same three numbers as the start event, then adds the result and the items as
// text.
inline void OnSend_SeasonHRDerbyEnd_Log(int cPlayerUID, int PlayerOverall, int PlayerEchant, int Result,
                                        std::string_view cItemUID) {}
// The same parameters in the same order as the ordinary season match start, with the user's team
// added at the end. The other all-star events extend their season counterparts in the same way, so
// a change to one of a pair usually concerns both.
inline void OnSend_SeasonAllStarMatchStart_Log(std::string_view itemID, Match::PlayType playType, bool isQuick,
                                               int roster, int matchLevel, int seasonYear, std::string_view synergyUID,
                                               int actionPoint, Match::PlayPart playStyle, int MyTeamID) {}
inline void OnSend_SeasonAllStarMatchEnd_Log(std::string_view itemUID, int cPlayTime, Match::PlayType playType,
                                             bool isQuick, uint8_t cMatchResult, int winStreak, int roster,
                                             int matchlevel, int gamecount, int Playteam, int playseason,
                                             int getActionPoint, Match::PlayPart playStyle, int MyTeamID) {}
inline void OnSend_SeasonAllStarMatchPause_Log(int playType, int roster, int matchlevel, int playseason, int MyTeamID) {
}
inline void OnSend_SeasonAllStarMatchReStart_Log(std::string_view itemUID, Match::PlayType playType, bool isQuick,
                                                 int roster, int matchlevel, int playseason, int MyTeamID) {}

// Versus and turn versus.
inline void OnSend_VersusStart_Log(int VersusType, std::string_view WeekGoalUID) {}
inline void OnSend_VersusEnd_Log(int VersusType, int VersusRank, int VersusTeamRank, int MaxSuccessive, int TeamAVG,
                                 int TeamHomerun, int TeamERA, int TeamSO, std::string_view WeekGoalUID,
                                 std::string_view WeekGoalResult) {}
// `cGameSubMode` is a number here but text in the end event. `actionType` comes before
// `promotion`.
inline void OnSend_VersusMatchStart_Log(int cGameSubMode, int cBuffSkillCode, int cPlayInning, Match::PlayType playType,
                                        int MatchNo, int roster, int RankingPoint, int actionType, int promotion,
                                        std::string_view synergyUID) {}
// `promotion` comes before `actionType`, the reverse of the start event. Both are `int`, so
// arguments copied from there would compile in the wrong order.
inline void OnSend_VersusMatchEnd_Log(int cPlayTime, int MatchNo, std::string_view cGameSubMode, int cPlayInning,
                                      Match::PlayType playType, std::string_view cMatchResult, int WinStreak,
                                      int roster, int Playteam, int RankingPointGet, int RankingPoint, int promotion,
                                      int actionType) {}
inline void OnSend_TuneVersusStart_Log(std::string_view UserUID, std::string_view MatchUserUID, int MatchOverall,
                                       int Tune, int TopBottom, int UserScore, int MatchUserScore) {}
// Has the same parameter list as the start event, so only the function name tells the two apart.
inline void OnSend_TuneVersusEnd_Log(std::string_view UserUID, std::string_view MatchUserUID, int MatchOverall,
                                     int Tune, int TopBottom, int UserScore, int MatchUserScore) {}

// Tutorials.
inline void OnSend_TutorialStart_Log(int tutorialType) {}
inline void OnSend_TutorialEnd_Log(int tutorialType, int tutorialResult) {}
/// `kPlayTutorialDone` is reported to the publisher's analytics too.
void OnSend_TutorialPlay_Log(int playTutorialStep, int teamID);
// The roster, enchant and training tutorials pass just a step, without the team that the tutorial
// match passes.
inline void OnSend_TutorialRoster_Log(int rosterTutorialStep) {}
inline void OnSend_TutorialEnchant_Log(int enchantTutorialStep) {}
inline void OnSend_TutorialTraining_Log(int trainingTutorialStep) {}

// Player cards and team.
inline void OnSend_PlayerGet_CardPack_Log(int cItemUID, int cItemUIDCount, std::string_view cPlayerUID,
                                          std::string_view cEnchant) {}
inline void OnSend_PlayerGet_Trade_Log(int cPlayerUID, int PlayerOverall) {}
inline void OnSend_PlayerGet_Scout_Log(int cScoutType, int cScoutResult, int cPlayerUID, int cEnchant) {}
// Three flags are followed by a number. Since `bool` and `int` convert to each other silently, a
// misplaced argument still compiles.
inline void OnSend_PlayerTrade_Log(std::string_view cTradeUID, std::string_view cTradeEnchant, bool Reoffer,
                                   bool BuffVol, bool BuffOverall, int BuffArea) {}
inline void OnSend_PlayerScout_Log(int cScoutType) {}
// The destination level comes before the source level: a try from 4 to 5 passes 5, then 4.
inline void OnSend_PlayerEnchant_Log(int cPlayerUID, int cDestEnchant, int cSrcEnchant, bool cEnchantResult,
                                     int EndEnchant, bool Useprot) {}
// With several cards, the texts can be matched only by position. Add to each list once per card
// and in the same order: "5001,5002" with "80,75" pairs 5002 with 75.
inline void OnSend_PlayerRelease_Log(std::string_view cPlayerUID, std::string_view PlayerOverall,
                                     std::string_view PlayerEnchant) {}
inline void OnSend_PlayerReCharter_Log(std::string_view cPlayerUID, std::string_view PlayerOverall,
                                       std::string_view PlayerEnchant, std::string_view PlayerLevel,
                                       std::string_view RemainRecharter) {}
// The old skill comes first here, while the team deck event puts each old value second.
inline void OnSend_PlayerSkilChange_Log(int cPlayerUID, int OldSkillUID, int NewSkillUID) {}
// Four pairs of numbers, each with its old value second, and then the roster. All nine are `int`,
// so the order is the only guard.
inline void OnSend_TeamDeck_Change_Log(int cTeamdeckYearUID, int cTeamdeckYearOld, int ClubdeckUID, int ClubdeckOld,
                                       int PlayerdeckUID, int PlayerdeckOld, int EnchantdeckUID, int EnchantdeckOld,
                                       int RosterNo) {}
inline void OnSend_Roster_Add_Log(int roster) {}
inline void OnSend_PlayerBoxExtension_Log(std::string_view Extension, std::string_view ExtensionValue) {}
inline void OnSend_TeamChange_Log(std::string_view cTeamChange, int cTeamUID) {}

// Items, shop and equipment.
inline void OnSend_ItemBuy_Log(int cItemTyp, std::string_view cItemUID, int cRemainCount, bool bFree) {}
// The count used comes before the count that remains.
inline void OnSend_ItemUse_Log(int cItemType, std::string_view cItemUID, int cUseCount, int cRemainCount) {}
inline void OnSend_ItemDelete_Log(int cItemType, std::string_view cItemUID, int cDelCount) {}
inline void OnSend_LoginItemDelete_Log(int cItemType, std::string_view cItemUID) {}
inline void OnSend_ItemGet_Log(std::string_view cItemUID) {}
inline void OnSend_ItemGet_DailyCheck_Log(int cLoginMonth, int cLoginCount, int cItemUID, int cItemCount) {}
inline void OnSend_ItemGet_NewbeDailyCheck_Log(int cLoginCount) {}
inline void OnSend_ItemGet_ReturnDailyCheck_Log(int cLoginCount) {}
inline void OnSend_ItemGet_MailBox_Log(int MailLogType, int MailType, int cItemUID, int cItemCount) {}
// The mission level is text here but a number in the mission complete events.
inline void OnSend_ItemGet_DailyMission_Log(int cMissionUID, std::string_view cMissionLevel, int cItemUID,
                                            int cItemCount) {}
// The four materials come first and their four counts after them, so the count for `MaterialsA` is
// the fifth argument, not the second.
inline void OnSend_ItemChange_Log(std::string_view MaterialsA, std::string_view MaterialsB, std::string_view MaterialsC,
                                  std::string_view MaterialsD, int MaterialsConutA, int MaterialsConutB,
                                  int MaterialsConutC, int MaterialsConutD, std::string_view cItemUID,
                                  int ExchangeCountMax, int ExchangeCount) {}
inline void OnSend_Mix_Log(int MaterialsA, int MaterialsB, int MaterialsC, int cItemUID) {}
inline void OnSend_Uniform_Log(int UniformUID, std::string_view UniformState, std::string_view UniformSlot) {}
inline void OnSend_EquipItem_Log(std::string_view Type, int PlayerCardID, std::string_view EquipType, int ItemID,
                                 std::string_view ItemGrade) {}
inline void OnSend_EquipItemExpUp_Log(int cExpUpItemID, std::string_view cItemGrade, std::string_view cSrcItemUID,
                                      int cRewardExp, int cRemainExp) {}
inline void OnSend_EquipItemTransce_Log(int cTransceEquipItem, std::string_view cCostItemID, std::string_view cResult,
                                        int cResultEquipItem) {}
inline void OnSend_EquipItemRestore_Log(int RestoreEquipItem, int RestoreExp) {}
// The name lacks the underscores of the other events, so a search for "OnSend_" misses it.
inline void OnSendShopBuyLog(int nShopID, int nItemCount) {}
inline void OnSend_MissionProduct_Log(int ProductID, std::string_view RewardStep, int RewardItemID, int RewardItemCount,
                                      int TeamID) {}

// Missions, collection and roulette.
inline void OnSend_MissionComplete_Log(int cMissionUID, int cMissionLevel) {}
// Takes the same two numbers as the ordinary and the return mission events. The kind of mission is
// told by the function called, not by an argument.
inline void OnSend_MissionComplete_Newbe_Log(int cMissionUID, int cMissionLevel) {}
inline void OnSend_MissionComplete_Return_Log(int cMissionUID, int cMissionLevel) {}
inline void OnSend_HallOfFame_Log(int HallofFameID, int HallofFameRank) {}
inline void OnSend_Collection_Log(int CollectionID) {}
inline void OnSend_Roulette_Log(int RouletteID, int UseItemID) {}

// Friends.
inline void OnSend_Friend_Add_Log(std::string_view FriendPCSeq) {}
inline void OnSend_Friend_Accept_Log(std::string_view FriendPCSeq) {}
inline void OnSend_Friend_Delete_Log(std::string_view FriendPCSeq) {}
inline void OnSend_Friend_SendMPoint_Log(std::string_view FriendPCSeq) {}
inline void OnSend_Friend_RecvMPoint_Log(std::string_view FriendPCSeq) {}

// Player market and pieces.
inline void OnSend_Auction_PlayerBuy_Log(int64_t auctionNo, int cPlayerUID, int PlayerOverall, int PlayerEnchant,
                                         int PlayerRank) {}
// The first five values match those of the buy event, and the fees follow. The re-register,
// complete and expire events repeat this list exactly, so keep the four in step.
inline void OnSend_Auction_PlayerSellRegist_Log(int64_t auctionNo, int cPlayerUID, int PlayerOverall, int PlayerEnchant,
                                                int PlayerRank, int64_t FeesGold, int FeesRate, int FeesDiscount) {}
inline void OnSend_Auction_PlayerSellReRegist_Log(int64_t auctionNo, int cPlayerUID, int PlayerOverall,
                                                  int PlayerEnchant, int PlayerRank, int64_t FeesGold, int FeesRate,
                                                  int FeesDiscount) {}
// The auction number and the fee in gold are 64 bits wide. Holding either in an `int` on the way
// here would lose values above 2147483647.
inline void OnSend_Auction_PlayerSellComplete_Log(int64_t auctionNo, int cPlayerUID, int PlayerOverall,
                                                  int PlayerEnchant, int PlayerRank, int64_t FeesGold, int FeesRate,
                                                  int FeesDiscount) {}
inline void OnSend_Auction_PlayerExpire_Log(int64_t auctionNo, int cPlayerUID, int PlayerOverall, int PlayerEnchant,
                                            int PlayerRank, int64_t FeesGold, int FeesRate, int FeesDiscount) {}
// Cards are passed as texts here, and there is no auction number.
inline void OnSend_AuctionSystemBuy_Log(std::string_view cPlayerUID, std::string_view PlayerEnchant,
                                        std::string_view PlayerRank) {}
inline void OnSend_PlayerPiece_Get_Log(std::string_view cPlayerUID, std::string_view PieceGet) {}
// The amount used is a 64-bit number, whereas the get event passes its pieces as text.
inline void OnSend_PlayerPiece_Use_Log(std::string_view cPlayerUID, int64_t PieceUse, std::string_view PlayerOverall,
                                       std::string_view PlayerEnchant, std::string_view PlayerRank) {}
inline void OnSend_Bookmark_Log(int cPlayerUID) {}

// Homerun mode.
inline void OnSend_HomerunMatchStart_Log(std::string_view cPlayerUID, std::string_view PlayerOverall,
                                         std::string_view PlayerEnchant, std::string_view BuffCode) {}
// Starts with the same three texts as the start event, but leaves out the buff code.
inline void OnSend_HomerunMatchEnd_Log(std::string_view cPlayerUID, std::string_view PlayerOverall,
                                       std::string_view PlayerEnchant, int ResultPoint, int ResultHomerun,
                                       int ResultCombo, int ResultRange, std::string_view cItemUID) {}
inline void OnSend_HomerunEnd_Log(std::string_view cItemUID) {}

// Training.
inline void OnSend_TraningStart_Log(int SlotNo, int cPlayerUID, int EnchantStep, int TrainingStep) {}
// Adds one text to the four numbers that the start and end events share.
inline void OnSend_TraningHourCurtailment_Log(int SlotNo, int cPlayerUID, int EnchantStep, int TrainingStep,
                                              std::string_view HourCurtailment) {}
inline void OnSend_TraningEnd_Log(int SlotNo, int cPlayerUID, int EnchantStep, int TrainingStep) {}
inline void OnSend_TraningAdd_Log(int SlotNo) {}

// Clubs.
inline void OnSend_ClubCreate_Log(int ClubIndex) {}
// Joining and leaving share this event, so `Type` has to tell them apart.
inline void OnSend_ClubJoinExit_Log(int ClubIndex, int TargetUserIndex, std::string_view Type) {}
inline void OnSend_ClubAttendance_Log(int ClubIndex, int RewardCP, int RewardExp, int64_t RemainCP, int64_t RemainExp) {
}
// The mission id comes second, which moves the rewards one place along compared with the
// attendance and donation events. The remaining amounts are 64 bits wide, the rewards are not.
inline void OnSend_ClubMission_Log(int ClubIndex, int MissionID, int RewardCP, int RewardExp, int64_t RemainCP,
                                   int64_t RemainExp) {}
inline void OnSend_ClubDonation_Log(int ClubIndex, int RewardCP, int RewardExp, int64_t RemainCP, int64_t RemainExp) {}

inline void OnSend__Log() {}

#pragma GCC diagnostic pop

}  // namespace Log::LogSystem
