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

/// What the player has learnt of one position: an entry of `MyPlayerBase::positionGrowStat`. `position` is the index of
/// this entry, or 255 if he has not learnt the position.
struct MyPlayerPositionAddStat {
  int position = 255;
  int positionGrowStat = -1;
};

/// One of the user's three slots for created players.
struct MyPlayerSlot {
  int slotNo = 0;
  bool isLock = false, isEmpty = false;
};

/// What a user has chosen for the player whom they create: the part that all messages about him contain.
struct MyPlayerDesign {
  std::string name;
  int teamNo = -1, backNO = -1;
  bool isPitcher = true;
  int hand = 0, handType = 0, formSubSection = 0, specialMotionID = 0;
  PlayerPosition mainPosition = PlayerPosition::None;
  int tendencyType = 1;
};

/// A player whom a user has created: an ordinary card with a `PlayerData` of its own, and his design, which is what the
/// user has chosen for him.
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

  // Hands, and the delivery or batting stance (the form).
  void SetPositionHand(int isPitcher, int hand, int handType);
  /// Options 1 to 3 throw right, and 4 to 6 left. Of each three, the first bats right, the second left, and the third
  /// from both sides.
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
  /// Sets the strength that the user has chosen for the player (`tendencyType`), and calculates the base stats, the
  /// position grades and the pitches from everything that was chosen and learnt.
  void SetTendencyStat(int type);
  /// Gives a new player the pitches with which he begins.
  void SetInitPitchData();
  /// Teaches the player the position `index`. If he knows it already, stores how far he has improved in it
  /// (`addCompetence`).
  void SetPositionGrowStatID(int index, int addCompetence);
  void SetGrowPitchStatID(int type, int control, int move, int power, int speed);
  void SetAddPitchStatID(int type, int control, int move, int power, int speed);
  /// Takes back all growth and all learnt positions but the main one. Learnt pitches stay.
  void ResetGrowth();
  /// How the player throws that kind of pitch, such as the slider, with his hand and delivery; null if the table
  /// doesn't say.
  const MyPlayerAddPitchData* ConvertPitchId(int type) const;
  std::string GetPitchString(int type) const;
  bool IsEnableAddPitch(int type) const;
  /// True if the player has exactly that pitch.
  bool IsExistPitchType(int type) const;
  /// Similar pitches share a slot. True if this pitch's slot is taken, by the pitch itself or by another one.
  bool IsExistPitchData(int type) const;
  bool IsGrowValue() const;
  /// The play points that the player's growth has cost so far.
  int64_t GetMyPlayerUsedPoint() const;

  Ptr<PlayerBase> playerBase;
  /// `kPitcher` or `kFielder`.
  int position = kPitcher;
  int positionOptionFromMyTBL = 0, playerHand_MyPlayerTBL = 0, playerForm = 0, playerFormSubSection = 0;
  int tendencyType = 1, slotNo = 0, specialMotionID = 0;
  /// The motion for the side from which the player throws or bats, and the one for the other side. The second is empty
  /// unless he has a special motion.
  std::string playerMotionPath, mirrorMotionPath;
  MyPlayerCostumeData costumeDataValue;
  BatterType batterType = BatterType::RIGHT;
  PitcherType pitcherType = PitcherType::RIGHT;
  std::array<MyPlayerPositionAddStat, kPositionCount> positionGrowStat;
  /// How much each pitch has grown. Here, `pitchID` is only the kind of pitch, such as the slider; -1 for an empty
  /// slot.
  PitchSlots pitchGrowStat;
  int64_t playPoint = 0;
  bool isLeft = false;

 private:
  explicit MyPlayerBase(Ptr<PlayerBase> card);

  const MyPlayerBasisStatData* Basis() const;
  /// Null for a kind of pitch that has no slot.
  const PlayerPitchStat* GrowthOf(int type) const;
  void TakeBasis(const MyPlayerBasisStatData& basis);
  void SetLearntPositions();
  void SetGrownPositions();
  void SortPitches();
  void SetMasterPitches();
  void SetGrownPitches();
  void AddTendency(bool isOnlyPitches);
};
