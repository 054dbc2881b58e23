#pragma once

#include "cards/PlayerBase.h"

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

/// A player designed by the user: an ordinary card with a row of its own, and the choices behind it.
// Partial: only what the login, the main menu and the card screens need.
class MyPlayerBase {
 public:
  NESTED_ENUM(BatterType, int, LEFT = 0, RIGHT, SWITCH)
  NESTED_ENUM(PitcherType, int, LEFT = 0, RIGHT)

  MyPlayerBase() : MyPlayerBase(MakePtr<PlayerBase>(true)) {}
  explicit MyPlayerBase(int uniqueID) : MyPlayerBase(MakePtr<PlayerBase>(uniqueID)) {}

  PlayerData& playerData() const { return playerBase->EditPlayerData(); }
  void SetPlayerName(const std::string& name);
  void SetPlayerTeam(int teamNo);
  void SetPositionHand(int isPitcher, int hand, int handType);
  /// From 1 to 6: throws right or left, then hits right, left or from both sides.
  void SetPlayerHand(int option);
  /// 11 to 13 and 21 to 23: right- and left-handed, each overhand, sidearm or underhand.
  void SetHandPitch(int handType);
  /// His form, and the special motion that was bought for him, if any.
  void SetPlayerMotionPath(int formSubSection, int specialID = 0);
  void SetTendencyStat(int type) { tendencyType = type; }

  Ptr<PlayerBase> playerBase;
  /// 1 for a pitcher, 2 for a fielder.
  int position = 1;
  int positionOptionFromMyTBL = 0, playerHand_MyPlayerTBL = 0, playerForm = 0, playerFormSubSection = 0;
  int tendencyType = 1, slotNo = 0, specialMotionID = 0;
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
};
