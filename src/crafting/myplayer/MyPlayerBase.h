#pragma once

#include "cards/PlayerBase.h"

struct MyPlayerAddPitchData;
struct MyPlayerBasisStatData;

GAME_ENUM(MyCostumeType, int, NONE = 0, PLAYERNAME, TEAMNO, BACKNO, COLOR, POSITION, POSITION_OPTION, POSITION_SIDE,
          FORM, TENDENCY, FACE, BEARD, HAIR, HAIR_COLOR, HELMET, CAP, UNDER_SHIRT, UNDER_STYLE, HEIGHT, FORM_ID, MAX)

/// The looks of a user-created player: ten values, from `FACE` to `FORM_ID`.
struct MyPlayerCostumeData {
  std::array<int, 10> myPlayerCostumeData{};

  static int ConvertIndexFromCostumeType(MyCostumeType type) { return ToInt(type) - ToInt(MyCostumeType::FACE); }
  int GetValue(MyCostumeType type) const { return At(myPlayerCostumeData, ConvertIndexFromCostumeType(type)); }
  void SettingValue(MyCostumeType type, int value) {
    At(myPlayerCostumeData, ConvertIndexFromCostumeType(type)) = value;
  }
  void Reset();
};

/// A position that a user-created player has learnt. An entry is only valid at the index of its `position`.
struct MyPlayerPositionAddStat {
  int position = 255;
  int positionGrowStat = -1;
};

/// One of the user's three slots for created players.
struct MyPlayerSlot {
  int slotNo = 0;
  bool isLock = false, isEmpty = false;
};

/// The part of a user-created player's design that all messages about him contain.
struct MyPlayerDesign {
  std::string name;
  int teamNo = -1, backNO = -1;
  bool isPitcher = true;
  int hand = 0, handType = 0, formSubSection = 0, specialMotionID = 0;
  PlayerPosition mainPosition = PlayerPosition::None;
  int tendencyType = 1;
};

/// A player whom a user has created: an ordinary card with a `PlayerData` of its own, and the user's choices.
class MyPlayerBase {
 public:
  NESTED_ENUM(BatterType, int, LEFT = 0, RIGHT, SWITCH)
  NESTED_ENUM(PitcherType, int, LEFT = 0, RIGHT)

  static constexpr int kPitcher = 1, kFielder = 2;

  MyPlayerBase() : MyPlayerBase(MakePtr<PlayerBase>(true)) {}
  explicit MyPlayerBase(int uniqueID) : MyPlayerBase(MakePtr<PlayerBase>(uniqueID)) {}

  /// An independent copy, with a card of its own.
  Ptr<MyPlayerBase> Clone() const;
  /// Makes the design blank again. The slot, the unique id and the price stay.
  void Reset();
  /// Sets everything that follows from the design. Looks, pitches and learnt positions have to be set before.
  void Fill(const MyPlayerDesign& design);

  PlayerData& playerData() const { return playerBase->EditPlayerData(); }
  /// The pitching style, from 1: overhand, sidearm or underhand.
  int convertPlayerForm() const { return playerForm % 10; }
  bool isPitcher() const { return position == kPitcher; }

  void SetPlayerName(const std::string& name);
  void SetPlayerTeam(int teamNo);
  void SetPlayerPositionOption(int option);
  void SetPosition(int isPitcher) { position = isPitcher == 1 ? kPitcher : kFielder; }

  // Hands and form.
  void SetPositionHand(int isPitcher, int hand, int handType);
  /// Options 1 to 3 throw right and bat right, left or from both sides; 4 to 6 throw left and bat in the same order.
  void SetPlayerHand(int option);
  void SetPlayerHandDirection(int option);
  void SetIsLeftHand(int isPitcher, PlayerHand hand);
  /// 11 to 13 are right-handed, 21 to 23 left-handed; in each case overhand, sidearm and underhand.
  void SetHandPitch(int handType);
  /// Sets `playerForm` by the code of a delivery or stance; -1 for an unknown one.
  void SetHandType(int subSectionNo);
  int SetPitcherHandType(int subSectionNo);
  int SetBatterHandType() const;

  // Motions.
  /// Sets the motion of the chosen delivery or stance, or the special motion that the player has instead.
  void SetPlayerMotionPath(int formSubSection, int specialID = 0);
  void SetSpecialMotionPath(int specialID);

  // Stats and pitches.
  /// Calculates the base stats, the position grades and the pitches from everything that was chosen and learnt.
  void SetTendencyStat(int type);
  /// Gives a new player his first pitches.
  void SetInitPitchData();
  /// Teaches the player a position. If he knows it already, sets how much he has improved there to `addCompetence`.
  void SetPositionGrowStatID(int index, int addCompetence);
  void SetGrowPitchStatID(int type, int control, int move, int power, int speed);
  void SetAddPitchStatID(int type, int control, int move, int power, int speed);
  /// Takes back all growth and all learnt positions but the main one. Learnt pitches stay.
  void ResetGrowth();
  /// The pitch that a pitching type becomes with this player's style; null if the table has none.
  const MyPlayerAddPitchData* ConvertPitchId(int type) const;
  std::string GetPitchString(int type) const;
  bool IsEnableAddPitch(int type) const;
  /// True if the player has exactly that pitch.
  bool IsExistPitchType(int type) const;
  /// True if the slot of that pitch is taken, by the pitch itself or by another one.
  bool IsExistPitchData(int type) const;
  bool IsGrowValue() const;
  /// The play points that the player's growth has cost so far.
  int64_t GetMyPlayerUsedPoint() const;

  Ptr<PlayerBase> playerBase;
  /// `kPitcher` or `kFielder`.
  int position = kPitcher;
  int positionOptionFromMyTBL = 0, playerHand_MyPlayerTBL = 0, playerForm = 0, playerFormSubSection = 0;
  int tendencyType = 1, slotNo = 0, specialMotionID = 0;
  /// The player's motion for his own side, and for the other side; the latter is empty unless he has a special motion.
  std::string playerMotionPath, mirrorMotionPath;
  MyPlayerCostumeData costumeDataValue;
  BatterType batterType = BatterType::RIGHT;
  PitcherType pitcherType = PitcherType::RIGHT;
  std::array<MyPlayerPositionAddStat, kPositionCount> positionGrowStat;
  /// How much each pitch has grown. Here, `pitchID` is the pitching type; -1 for an empty slot.
  PitchSlots pitchGrowStat;
  int64_t playPoint = 0;
  bool isLeft = false;

 private:
  explicit MyPlayerBase(Ptr<PlayerBase> card);

  const MyPlayerBasisStatData* Basis() const;
  /// Null for a pitching type that has no slot.
  const PlayerPitchStat* GrowthOf(int type) const;
  void TakeBasis(const MyPlayerBasisStatData& basis);
  void SetLearntPositions();
  void SetGrownPositions();
  void SortPitches();
  void SetMasterPitches();
  void SetGrownPitches();
  void AddTendency(bool isOnlyPitches);
};
