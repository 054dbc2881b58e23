#pragma once

#include "cards/PlayerBase.h"

struct MyPlayerAddPitchData;
struct MyPlayerBasisStatData;

GAME_ENUM(MyCostumeType, int, NONE = 0, PLAYERNAME, TEAMNO, BACKNO, COLOR, POSITION, POSITION_OPTION, POSITION_SIDE,
          FORM, TENDENCY, FACE, BEARD, HAIR, HAIR_COLOR, HELMET, CAP, UNDER_SHIRT, UNDER_STYLE, HEIGHT, FORM_ID, MAX)

/// The ten values of a user-created player's looks, `FACE` to `FORM_ID`.
struct MyPlayerCostumeData {
  std::array<int, 10> myPlayerCostumeData{};

  static int ConvertIndexFromCostumeType(MyCostumeType type) { return ToInt(type) - ToInt(MyCostumeType::FACE); }
  int GetValue(MyCostumeType type) const { return At(myPlayerCostumeData, ConvertIndexFromCostumeType(type)); }
  void SettingValue(MyCostumeType type, int value) {
    At(myPlayerCostumeData, ConvertIndexFromCostumeType(type)) = value;
  }
  void Reset();
};

/// A position that a user-created player has learnt; it counts only at the index of its `position`.
struct MyPlayerPositionAddStat {
  int position = 255;
  int positionGrowStat = -1;
};

/// One of the three places for a user-created player.
struct MyPlayerSlot {
  int slotNo = 0;
  bool isLock = false, isEmpty = false;
};

/// What the server tells of a user-created player wherever he appears.
struct MyPlayerDesign {
  std::string name;
  int teamNo = -1, backNO = -1;
  bool isPitcher = true;
  int hand = 0, handType = 0, formSubSection = 0, specialMotionID = 0;
  PlayerPosition mainPosition = PlayerPosition::None;
  int tendencyType = 1;
};

/// A player designed by the user: an ordinary card with a row of its own, and the choices behind it.
class MyPlayerBase {
 public:
  NESTED_ENUM(BatterType, int, LEFT = 0, RIGHT, SWITCH)
  NESTED_ENUM(PitcherType, int, LEFT = 0, RIGHT)

  static constexpr int kPitcher = 1, kFielder = 2;

  MyPlayerBase() : MyPlayerBase(MakePtr<PlayerBase>(true)) {}
  explicit MyPlayerBase(int uniqueID) : MyPlayerBase(MakePtr<PlayerBase>(uniqueID)) {}

  /// A copy that shares nothing with this one.
  Ptr<MyPlayerBase> Clone() const;
  /// Back to a blank design; his slot, unique id and price stay.
  void Reset();
  /// Everything that follows from the design. His looks, pitches and learnt positions are set before it.
  void Fill(const MyPlayerDesign& design);

  PlayerData& playerData() const { return playerBase->EditPlayerData(); }
  /// Overhand, sidearm or underhand, from 1.
  int convertPlayerForm() const { return playerForm % 10; }
  bool isPitcher() const { return position == kPitcher; }

  void SetPlayerName(const std::string& name);
  void SetPlayerTeam(int teamNo);
  void SetPlayerPositionOption(int option);
  void SetPosition(int isPitcher) { position = isPitcher == 1 ? kPitcher : kFielder; }

  // Hands and form.
  void SetPositionHand(int isPitcher, int hand, int handType);
  /// From 1 to 6: throws right or left, then hits right, left or from both sides.
  void SetPlayerHand(int option);
  void SetPlayerHandDirection(int option);
  void SetIsLeftHand(int isPitcher, PlayerHand hand);
  /// 11 to 13 and 21 to 23: right- and left-handed, each overhand, sidearm or underhand.
  void SetHandPitch(int handType);
  /// The form number that goes with the code of a form; -1 for an unknown one.
  void SetHandType(int subSectionNo);
  int SetPitcherHandType(int subSectionNo);
  int SetBatterHandType() const;

  // Motions.
  /// His form, and the special motion that was bought for him, if any.
  void SetPlayerMotionPath(int formSubSection, int specialID = 0);
  void SetSpecialMotionPath(int specialID);

  // Stats and pitches.
  /// Builds his base stats, fitness and pitches anew from everything that was chosen and learnt.
  void SetTendencyStat(int type);
  /// A new player's first pitches.
  void SetInitPitchData();
  /// Learns a position, or raises one that he has to `addCompetence` in all.
  void SetPositionGrowStatID(int index, int addCompetence);
  void SetGrowPitchStatID(int type, int control, int move, int power, int speed);
  void SetAddPitchStatID(int type, int control, int move, int power, int speed);
  /// Takes back all growth; the pitches that he learnt stay, as does his own position.
  void ResetGrowth();
  /// The pitch that a pitching type is with his form, or null.
  const MyPlayerAddPitchData* ConvertPitchId(int type) const;
  std::string GetPitchString(int type) const;
  bool IsEnableAddPitch(int type) const;
  /// He has that very pitch.
  bool IsExistPitchType(int type) const;
  /// The slot of that pitch is taken, by it or by another.
  bool IsExistPitchData(int type) const;
  bool IsGrowValue() const;
  /// What his growth has cost.
  int64_t GetMyPlayerUsedPoint() const;

  Ptr<PlayerBase> playerBase;
  /// `kPitcher` or `kFielder`.
  int position = kPitcher;
  int positionOptionFromMyTBL = 0, playerHand_MyPlayerTBL = 0, playerForm = 0, playerFormSubSection = 0;
  int tendencyType = 1, slotNo = 0, specialMotionID = 0;
  /// Of his own side, and of the other one.
  std::string playerMotionPath, mirrorMotionPath;
  MyPlayerCostumeData costumeDataValue;
  BatterType batterType = BatterType::RIGHT;
  PitcherType pitcherType = PitcherType::RIGHT;
  std::array<MyPlayerPositionAddStat, kPositionCount> positionGrowStat;
  /// `pitchID` holds the pitching type here, -1 for none.
  PitchSlots pitchGrowStat;
  int64_t playPoint = 0;
  bool isLeft = false;

 private:
  explicit MyPlayerBase(Ptr<PlayerBase> card);

  const MyPlayerBasisStatData* Basis() const;
  /// Null for a pitch without a slot.
  const PlayerPitchStat* GrowthOf(int type) const;
  void TakeBasis(const MyPlayerBasisStatData& basis);
  void SetLearntPositions();
  void SetGrownPositions();
  void SortPitches();
  void SetMasterPitches();
  void SetGrownPitches();
  void AddTendency(bool isOnlyPitches);
};
